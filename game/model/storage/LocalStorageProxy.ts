import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import type { KeyValueStore } from '#game/platform/KeyValueStore';
import { platform } from '#game/platform/Platform';
import { parseJson } from '#game/utils/parseJson';

const CREDENTIALS: readonly string[] = [LocalStorageKey.GUEST_AUTH_TOKEN, LocalStorageKey.CUSTOM_LOGIN_TOKEN];

/** Small settings, counters and the login credentials, as texts on the device. */
export class LocalStorageProxy extends ModelProxy {
  static readonly NAME = ProxyNames.LOCAL_STORAGE;

  /** What the device has refused to store, or to delete (null). It lasts until the game is closed. */
  private readonly unsaved = new Map<string, string | null>();
  private hasReported = false;

  constructor() {
    super(LocalStorageProxy.NAME);
  }

  set(key: string, value: unknown): void {
    this.write(key, toText(value));
  }

  get(key: string): string | null {
    const unsaved = this.unsaved.get(key);
    if (unsaved !== undefined) return unsaved;
    try {
      return this.read(key);
    } catch (error) {
      this.report(error);
      return null;
    }
  }

  delete(key: string): void {
    this.write(key, null);
  }

  /** A text that is no JSON counts as absent: it must not break every launch from then on. */
  getObject<T = unknown>(key: string): T | null {
    return parseJson<T>(this.get(key) ?? 'null');
  }

  private read(key: string): string | null {
    const vault = vaultFor(key);
    const plain = platform.storage.getItem(key);
    if (!vault) return plain;
    // An earlier installation may have left the credential in the plain storage.
    const credential = vault.getItem(key) ?? plain;
    if (plain !== null) this.write(key, credential);
    return credential;
  }

  private write(key: string, text: string | null): void {
    const vault = vaultFor(key);
    const store = vault ?? platform.storage;
    try {
      if (text === null) store.removeItem(key);
      else store.setItem(key, text);
      if (vault) platform.storage.removeItem(key);
      this.unsaved.delete(key);
    } catch (error) {
      this.unsaved.set(key, text);
      this.report(error);
    }
  }

  private report(error: unknown): void {
    if (!this.hasReported) console.error('The storage is full or out of reach; values are kept in memory', error);
    this.hasReported = true;
  }
}

const vaultFor = (key: string): KeyValueStore | undefined =>
  CREDENTIALS.includes(key) ? platform.credentialStore : undefined;

const toText = (value: unknown): string =>
  typeof value === 'object' || value === undefined ? JSON.stringify(value ?? null) : String(value);
