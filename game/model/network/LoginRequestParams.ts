import { RequestParamsProvider } from './RequestParamsProvider';
import type { LoginBody } from './wire/requests';

/** The body of the five login requests. */
export class LoginRequestParams extends RequestParamsProvider<LoginBody> {}
