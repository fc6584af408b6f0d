import type { RequestType } from '#game/constants/network/RequestType';
import { ServerLoginStrategy } from './ServerLoginStrategy';

/** Sends the platform proxy's token as it is, without a sign-in. No platform uses it yet. */
export class NativeGuestLoginStrategy extends ServerLoginStrategy {
  constructor(
    temporary: boolean,
    private readonly requestType: RequestType,
  ) {
    super(temporary);
  }

  execute(): Promise<void> {
    return this.send(this.requestType, this.createRequestParams(this.socialProxy.getToken(), false));
  }
}
