import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import type { NetworkError } from '#game/model/network/NetworkError';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import type { NetworkRequest } from '#game/model/network/NetworkRequest';
import { ModelAction } from './ModelAction';

/**
 * Sends a request and waits until its answer is applied. After a failure it waits for ever, unless it may be skipped or
 * there was nothing to do any more.
 */
export class SendNetworkRequestModelAction extends ModelAction {
  constructor(
    private readonly _request: NetworkRequest | (() => NetworkRequest | null | undefined),
    private readonly _skipEnabled = false,
  ) {
    super();
  }

  override execute(): void {
    const request = typeof this._request === 'function' ? this._request() : this._request;
    if (!request) {
      this.complete();
      return;
    }
    const isSettled = (error: NetworkError | null) => !error || error.code === NetworkCodes.TEAM_HAS_CHANGED;
    request.setCallback((_, error) => (isSettled(error) ? this.complete() : this.continue()));
    this.facade.retrieveProxy(NetworkProxy).sendRequest(request);
  }

  override continue(): void {
    if (this._skipEnabled) this.complete();
  }

  private complete(): void {
    if (this.isRunning()) this.makeCompleteCallback();
  }
}
