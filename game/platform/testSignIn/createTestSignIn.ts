/*
 * Wraps test accounts in the interfaces of the Facebook, Google and Apple sign-in services. Each
 * adapter hands a sign-in to its `TestAccount`, which asks the dialog and stores the identity, and
 * then reshapes the result. A cancel arrives from the account as undefined and becomes the status
 * or rejection that the service's callers expect. A chosen failure rejects straight through the
 * adapters, and a silent one leaves the caller's promise pending.
 */
import type { KeyValueStore } from '../KeyValueStore';
import type {
  ApplePlugin,
  FacebookPlugin,
  FacebookStatus,
  FacebookWebSdk,
  GooglePlugin,
  GoogleWebAuth,
  GoogleWebLibrary,
  GoogleWebUser,
  SignInServices,
} from '../SignInServices';
import { type SignInDialog, TestAccount, type TestIdentity } from './TestAccount';

const GOOGLE_SIGN_IN_REQUIRED = 4;
const GOOGLE_CANCELLED = 12501;
const APPLE_CANCELLED = 1001;

/** Stand-ins for the sign-in services, each answering in its own service's shape with what the dialog chose. */
export function createTestSignIn(storage: KeyValueStore, dialog: SignInDialog): SignInServices {
  // One account backs both the plugin and the web form of a service, so a sign-in through either
  // is seen by the other.
  const facebook = new TestAccount('Facebook', storage, dialog);
  const google = new TestAccount('Google', storage, dialog);
  return {
    facebook: facebookLogin(facebook),
    facebookWeb: facebookLogin(facebook),
    google: googlePlugin(google),
    googleWeb: googleLibrary(google),
    apple: applePlugin(new TestAccount('Apple', storage, dialog)),
  };
}

const nameOf = ({ givenName, familyName }: TestIdentity) => `${givenName} ${familyName}`;

function facebookLogin(account: TestAccount): FacebookPlugin & FacebookWebSdk {
  // No identity gives a status and not an error, so a cancelled Facebook login resolves where the
  // Google and Apple ones reject.
  const statusOf = (identity?: TestIdentity): FacebookStatus =>
    identity ? { status: 'connected', authResponse: { accessToken: `access-${identity.id}` } } : { status: 'unknown' };
  return {
    getLoginStatus: async () => statusOf(account.current),
    login: async () => statusOf(await account.signIn()),
    async api() {
      // Read from storage at each call; with nobody signed in the answer is undefined.
      const me = account.current;
      return me && { id: account.tokenOf(me), name: nameOf(me), picture: { data: { url: me.picture } } };
    },
    logout: () => account.signOut(),
    setCookie() {},
  };
}

function googlePlugin(account: TestAccount): GooglePlugin {
  // Rejects with the bare number, not an `Error`, so callers compare the reason itself with the
  // code.
  const answer = async (identity: TestIdentity | undefined, refusal: number) =>
    identity
      ? { idToken: account.tokenOf(identity), displayName: nameOf(identity), imageUrl: identity.picture }
      : Promise.reject(refusal);
  return {
    // Never opens the dialog: it answers from the stored identity or refuses.
    trySilentLogin: () => answer(account.current, GOOGLE_SIGN_IN_REQUIRED),
    login: async () => answer(await account.signIn(), GOOGLE_CANCELLED),
    logout: () => account.signOut().then(() => 'Logged user out'),
  };
}

function googleLibrary(account: TestAccount): GoogleWebLibrary {
  const userOf = (identity: TestIdentity): GoogleWebUser => ({
    getAuthResponse: () => ({ id_token: account.tokenOf(identity) }),
    getBasicProfile: () => ({ getName: () => nameOf(identity), getImageUrl: () => identity.picture }),
  });
  const auth: GoogleWebAuth = {
    getCurrentUser: () => account.current && userOf(account.current),
    async signIn() {
      const identity = await account.signIn();
      // The web library's cancel is an object with an `error` text, unlike the plugin's number.
      return identity ? userOf(identity) : Promise.reject({ error: 'popup_closed_by_user' });
    },
    signOut: () => account.signOut(),
  };
  return { async load() {}, init: async () => auth };
}

function applePlugin(account: TestAccount): ApplePlugin {
  return {
    async signin() {
      const identity = await account.signIn();
      // The code sits inside an object here, so callers read `code` from the reason.
      if (!identity) return Promise.reject({ code: APPLE_CANCELLED });
      const { givenName, familyName } = identity;
      return { authorizationCode: account.tokenOf(identity), fullName: { givenName, familyName } };
    },
  };
}
