import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import type { KeyValueStore } from '#game/platform/KeyValueStore';
import { platform } from '#game/platform/Platform';

const CREDENTIALS: readonly string[] = [LocalStorageKey.GUEST_AUTH_TOKEN, LocalStorageKey.CUSTOM_LOGIN_TOKEN];

/** Small settings, counters and the login credentials, as texts on the device. Nothing is cached. */
export class LocalStorageProxy extends ModelProxy {
  static readonly NAME = ProxyNames.LOCAL_STORAGE;

  constructor() {
    super(LocalStorageProxy.NAME);
  }

  set(key: string, value: unknown): void {
    const vault = vaultFor(key);
    (vault ?? platform.storage).setItem(key, toText(value));
    if (vault) platform.storage.removeItem(key);
  }

  get(key: string): string | null {
    const vault = vaultFor(key);
    const plain = platform.storage.getItem(key);
    if (!vault) return plain;
    // An earlier installation may have left the credential in the plain storage.
    const credential = vault.getItem(key) ?? plain;
    if (plain !== null) this.set(key, credential);
    return credential;
  }

  delete(key: string): void {
    vaultFor(key)?.removeItem(key);
    platform.storage.removeItem(key);
  }

  /** A text that is no JSON counts as absent: it must not break every launch from then on. */
  getObject<T = unknown>(key: string): T | null {
    try {
      return JSON.parse(this.get(key) ?? 'null');
    } catch {
      return null;
    }
  }
}

const vaultFor = (key: string): KeyValueStore | undefined =>
  CREDENTIALS.includes(key) ? platform.credentialStore : undefined;

const toText = (value: unknown): string =>
  typeof value === 'object' || value === undefined ? JSON.stringify(value ?? null) : String(value);
