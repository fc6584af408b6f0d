/*
 * Keeps login state in the device's local storage: the last platform, a first-login flag, a guest
 * token and a custom token. Nothing is cached here, as getters and setters go straight through to
 * LocalStorageProxy. The two tokens have separate keys and are cleared separately, so dropping one
 * leaves the other in place.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';

/** What a login leaves on the device between launches. */
export class LoginLocalStorageProxy extends ModelProxy {
  static readonly NAME = ProxyNames.LOGIN_LOCAL_STORAGE;

  constructor() {
    super(LoginLocalStorageProxy.NAME);
  }

  get lastLoginPlatform(): SocialPlatformType | null {
    // The cast checks nothing: whatever was stored comes back typed as a platform.
    return this.storage.get(LocalStorageKey.LAST_LOGIN_PLATFORM) as SocialPlatformType | null;
  }
  set lastLoginPlatform(platform: SocialPlatformType) {
    this.storage.set(LocalStorageKey.LAST_LOGIN_PLATFORM, platform);
  }

  get loginNeverPerformed(): boolean {
    // Only the stored text 'true' counts; any other value, or a missing entry, reads as false.
    return this.storage.get(LocalStorageKey.LOGIN_NEVER_PERFORMED) === 'true';
  }
  set loginNeverPerformed(value: boolean) {
    this.storage.set(LocalStorageKey.LOGIN_NEVER_PERFORMED, value);
  }

  saveAuthCredential(token: string): void {
    this.storage.set(LocalStorageKey.GUEST_AUTH_TOKEN, token);
  }

  getGuestAuthToken(): string | null {
    return this.storage.get(LocalStorageKey.GUEST_AUTH_TOKEN);
  }

  hasGuestAuthToken(): boolean {
    return this.getGuestAuthToken() !== null;
  }

  /**
   * Afterwards GuestLoginStrategy finds no token and creates a new one, so the next guest login no
   * longer presents the old one.
   */
  clearGuestData(): void {
    this.storage.delete(LocalStorageKey.GUEST_AUTH_TOKEN);
  }

  saveCustomToken(token: string): void {
    this.storage.set(LocalStorageKey.CUSTOM_LOGIN_TOKEN, token);
  }

  getCustomToken(): string | null {
    return this.storage.get(LocalStorageKey.CUSTOM_LOGIN_TOKEN);
  }

  hasCustomToken(): boolean {
    return this.getCustomToken() !== null;
  }

  clearCustomToken(): void {
    this.storage.delete(LocalStorageKey.CUSTOM_LOGIN_TOKEN);
  }

  private get storage(): LocalStorageProxy {
    return this.facade.retrieveProxy(LocalStorageProxy);
  }
}
