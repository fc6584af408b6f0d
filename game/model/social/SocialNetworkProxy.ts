import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import type { UserCredentialsVO } from '#game/model/user/vo/UserCredentialsVO';
import { answerWithin } from './platforms/answerWithin';
import type { SocialUserVO } from './vo/SocialUserVO';

/** Long enough to type a password. Whoever takes longer finds the buttons again, and is signed in by then. */
const SIGN_IN_TIMEOUT = 120_000;
const SIGN_OUT_TIMEOUT = 5000;

/** What a platform says of the player whom it has signed in. */
export interface SignIn {
  readonly token: string | null | undefined;
  readonly user: SocialUserVO;
}

/** A login platform's share of a login: sign-in, token, name and picture, sign-out. */
export abstract class SocialNetworkProxy extends ModelProxy {
  static readonly NAME = ProxyNames.SOCIAL_NETWORK;
  /** The name of a platform while it is being attached, beside the main one. */
  static readonly TEMP_SOCIAL_PROXY_NAME = ProxyNames.TEMP_SOCIAL_NETWORK;

  /** May be changed while the proxy is not registered. */
  declare proxyName: string;

  protected token: string | null | undefined;
  private user: SocialUserVO | undefined;
  private loginCallback: (() => void) | undefined;
  private loginFailNotification: string | undefined;
  private logoutCallback: (() => void) | undefined;

  constructor(
    private readonly networkType: SocialPlatformType,
    name: string = SocialNetworkProxy.NAME,
  ) {
    super(name);
  }

  static nameFor(temporary: boolean): string {
    return temporary ? SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME : SocialNetworkProxy.NAME;
  }

  /** A sign-in that ends after this must not disturb the login that has taken its place. */
  override onRemove(): void {
    this.loginCallback = undefined;
    this.loginFailNotification = undefined;
  }

  /** Never rejects: a platform that cannot be prepared fails its login instead. */
  async init(): Promise<void> {}

  /** Ends in the callback or in the fail notification, never in both. */
  login(callback: () => void, failNotification: string): void {
    this.loginCallback = callback;
    this.loginFailNotification = failNotification;
    if (this.signIn) this.completeLogin(this.signIn());
  }

  /** Always ends in the callback: the player must be able to leave whatever the platform does. */
  logout(callback?: () => void): void {
    this.logoutCallback = callback;
    if (this.signOut) this.completeLogout(this.signOut());
    else this.notifyLogoutCompleted();
  }

  getNetworkType(): SocialPlatformType {
    return this.networkType;
  }

  getToken(): string | null | undefined {
    return this.token;
  }

  getCredentialValue(): string {
    return this.token ?? '';
  }

  createCredentials(): UserCredentialsVO {
    return { credentialType: this.networkType, credentialValue: this.getCredentialValue() };
  }

  getUserInfo(): SocialUserVO | undefined {
    return this.user;
  }

  setCustomToke(token: string | null | undefined): void {
    if (token) this.loginStorage.saveCustomToken(token);
  }

  getCustomToken(): string | null {
    return this.loginStorage.getCustomToken();
  }

  hasCustomToken(): boolean {
    return this.loginStorage.hasCustomToken();
  }

  isGoogleLoggedIn(): boolean {
    return this.networkType === SocialPlatformType.GOOGLE_STANDALONE;
  }

  isFacebookLoggedIn(): boolean {
    return this.networkType === SocialPlatformType.FB_STANDALONE;
  }

  isAppleLoggedIn(): boolean {
    return this.networkType === SocialPlatformType.APPLE_STANDALONE;
  }

  /** The debug guest counts as connected, so that testers get past the invitations to log in. */
  isSocialPlatformConnected(): boolean {
    return this.networkType !== SocialPlatformType.GUEST;
  }

  arePaymentAvailable(): boolean {
    return true;
  }

  /** Absent for a guest, whose login is the server's business alone. */
  protected signIn?(): Promise<SignIn>;

  /** Absent where a platform has nothing to sign out of. */
  protected signOut?(): Promise<void>;

  protected get loginStorage(): LoginLocalStorageProxy {
    return this.facade.retrieveProxy(LoginLocalStorageProxy);
  }

  private async completeLogin(signIn: Promise<SignIn>): Promise<void> {
    const result = await answerWithin(signIn, SIGN_IN_TIMEOUT).catch((error) =>
      console.error(`${this.networkType} sign-in failed:`, error),
    );
    if (!result?.token) return this.notifyLoginFailed();
    this.token = result.token;
    this.user = result.user;
    this.notifyLoginCompleted();
  }

  private async completeLogout(signOut: Promise<void>): Promise<void> {
    await answerWithin(signOut, SIGN_OUT_TIMEOUT).catch((error) =>
      console.error(`${this.networkType} sign-out failed:`, error),
    );
    this.notifyLogoutCompleted();
  }

  private notifyLoginCompleted(): void {
    this.loginCallback?.();
  }

  private notifyLoginFailed(): void {
    if (this.loginFailNotification) this.sendNotification(this.loginFailNotification);
  }

  private notifyLogoutCompleted(): void {
    const callback = this.logoutCallback;
    this.logoutCallback = undefined;
    callback?.();
  }
}
