export interface FacebookStatus {
  /** "connected" when the player is signed in. */
  readonly status: string;
  readonly authResponse?: { readonly accessToken: string };
}

interface FacebookProfile {
  readonly id?: string;
  readonly name?: string;
  readonly picture?: { readonly data?: { readonly url?: string } };
}

export interface FacebookLogin {
  getLoginStatus(): Promise<FacebookStatus>;
  api(graphPath: string): Promise<FacebookProfile | null | undefined>;
  logout(): Promise<void>;
}

export interface FacebookPlugin extends FacebookLogin {
  login(permissions: readonly string[]): Promise<FacebookStatus>;
}

export interface FacebookWebSdk extends FacebookLogin {
  login(options: { scope: string }): Promise<FacebookStatus>;
  /** On the page that the SDK runs in. */
  setCookie(cookie: string): void;
}

export interface GoogleParams {
  readonly webClientId: string;
}

export interface GoogleAccount {
  readonly idToken: string;
  readonly displayName?: string;
  readonly imageUrl?: string;
}

/** A refusal rejects with the plugin's code, which is no `Error`. */
export interface GooglePlugin {
  trySilentLogin(params: GoogleParams): Promise<GoogleAccount>;
  login(params: GoogleParams): Promise<GoogleAccount>;
  logout(): Promise<string>;
}

export interface GoogleWebUser {
  getAuthResponse(): { readonly id_token: string };
  getBasicProfile(): { getName(): string; getImageUrl(): string | undefined };
}

export interface GoogleWebAuth {
  /** None unless the player is signed in already. */
  getCurrentUser(): GoogleWebUser | undefined;
  signIn(): Promise<GoogleWebUser>;
  signOut(): Promise<void>;
}

export interface GoogleWebLibrary {
  load(module: 'auth2'): Promise<void>;
  init(options: { client_id: string; cookiepolicy: string }): Promise<GoogleWebAuth>;
}

interface AppleAccount {
  readonly authorizationCode: string;
  /** Handed out at an account's first sign-in only. */
  readonly fullName?: { readonly nickname?: string; readonly givenName?: string; readonly familyName?: string };
}

export interface ApplePlugin {
  signin(options: { requestedScopes: readonly number[] }): Promise<AppleAccount>;
}

/** The services that vouch for a player: plugins on a phone, libraries in a page. Any call may throw or never answer. */
export interface SignInServices {
  facebook: FacebookPlugin;
  facebookWeb: FacebookWebSdk;
  google: GooglePlugin;
  googleWeb: GoogleWebLibrary;
  apple: ApplePlugin;
}
