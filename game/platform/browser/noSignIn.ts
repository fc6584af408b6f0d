import type { SignInServices } from '../SignInServices';

const refuse = (): Promise<never> => Promise.reject(new Error('No sign-in service is connected'));
const facebook = { getLoginStatus: refuse, api: refuse, login: refuse, logout: refuse };

/** Every sign-in fails as a cancelled one does. Guests can still play. */
export const noSignIn: SignInServices = {
  facebook,
  facebookWeb: { ...facebook, setCookie() {} },
  google: { trySilentLogin: refuse, login: refuse, logout: refuse },
  googleWeb: { load: refuse, init: refuse },
  apple: { signin: refuse },
};
