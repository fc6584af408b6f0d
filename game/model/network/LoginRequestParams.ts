import { RequestParamsProvider } from './RequestParamsProvider';

export interface LoginBody {
  /** The server's name for the client's platform. */
  platform: string;
  authToken: string | null | undefined;
  /** The installation's identifier. */
  guid: string | null | undefined;
  loginNeverPerformed: boolean;
  /** From the login platform's profile, as is `name`; absent for a guest. */
  avatar?: string;
  name?: string;
  /** Null on every login but the installation's first. */
  referrerKey: string | null;
  /** The device's guest token, whatever the login platform. */
  guestKey: string | null;
  region: string | null;
  /** `authToken` is a stored custom token, not one that the platform has just issued. */
  isTokenCustom: boolean;
}

/** The body of the five login requests. */
export class LoginRequestParams extends RequestParamsProvider<LoginBody> {}
