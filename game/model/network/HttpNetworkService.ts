/*
 * Sends a request over HTTP with timers around each attempt, then hands itself to the completion
 * callback, which can read the request, data or error from it. An answer completes the request,
 * while a time-out or network error leads to a new attempt or a failure. The attempts share one
 * retry count and one response, so an instance serves a single request.
 */
import { engine } from '#engine/core/Engine';
import { ErrorCode } from '#game/constants/network/ErrorCode';
import { HttpMethod } from '#game/constants/network/HttpMethod';
import type { HttpCall } from '#game/platform/HttpClient';
import { platform } from '#game/platform/Platform';
import { Event } from '#game/utils/Event';
import { EventDispatcher } from '#game/utils/EventDispatcher';
import { NetworkError } from './NetworkError';
import type { NetworkRequest } from './NetworkRequest';
import type { NetworkResponse } from './NetworkResponse';

const JSON_TYPE = 'application/json; charset=utf-8';

/** Carries out one request, in as many attempts as it takes. Any answer ends it, whatever that answer says. */
export class HttpNetworkService extends EventDispatcher {
  static readonly BAD_CONNECTION = 'networkServiceBadConnection';

  private request!: NetworkRequest;
  private onCompleted!: (service: HttpNetworkService) => void;
  private response: NetworkResponse = {};
  private isAbandoned = false;

  constructor(
    /** For each attempt. */
    private readonly requestsTimeout = 30_000,
    /** The attempts left after the running one, for time-outs and network errors alike. */
    private retryCount = 4,
    private readonly errorRetryDelay = 1000,
    /** From when on an attempt counts as a bad connection. */
    private readonly overlayDelay = 3000,
  ) {
    super();
  }

  send(request: NetworkRequest, onCompleted: (service: HttpNetworkService) => void): void {
    this.request = request;
    this.onCompleted = onCompleted;
    this.attempt();
  }

  /** The attempt under way may still reach the server. No other follows, and nothing is reported. */
  abandon(): void {
    this.isAbandoned = true;
    // The timers of the running attempt go on, but without listeners their bad-connection event
    // reaches nobody.
    this.removeAllEventListeners();
  }

  getRequest(): NetworkRequest {
    return this.request;
  }

  getResponseData(): unknown {
    return this.response.responseData;
  }

  getResponseError(): NetworkError | undefined {
    return this.response.errorData;
  }

  private attempt(): void {
    const overlayTimer = engine.clock.after(this.overlayDelay, () => this.reportBadConnection());
    // The callback uses stopTimers and abort, which are assigned further down, so the clock must
    // not run it before they are set.
    const timeout = engine.clock.after(this.requestsTimeout, () => {
      stopTimers();
      abort();
      this.retryOrFail(ErrorCode.REQUEST_TIME_OUT);
    });
    const stopTimers = () => {
      overlayTimer.cancel();
      timeout.cancel();
    };
    // The call is built anew for each attempt, so a change to the request in between travels with
    // the next one.
    const abort = platform.http.send(toHttpCall(this.request), {
      onAnswer: (text) => {
        stopTimers();
        this.complete(this.request.parser.buildResponse(text));
      },
      onError: () => {
        stopTimers();
        this.handleNetworkError();
      },
    });
  }

  private handleNetworkError(): void {
    if (!this.mayRetry) {
      this.fail(ErrorCode.NETWORK_ISSUE);
      return;
    }
    // The overlay timer has just been stopped, so a quick failure has to report the bad connection
    // itself.
    this.reportBadConnection();
    // retryOrFail asks mayRetry again after the delay, since the request may be abandoned or no
    // longer awaited by then.
    engine.clock.after(this.errorRetryDelay, () => this.retryOrFail(ErrorCode.NETWORK_ISSUE));
  }

  private get mayRetry(): boolean {
    return this.retryCount > 0 && !this.isAbandoned && this.request.isAwaited();
  }

  private retryOrFail(code: ErrorCode): void {
    if (this.mayRetry) {
      // The default of 4 allows five attempts; if all of them time out, the failure comes after 5
      // × 30,000 = 150,000 on the clock.
      this.retryCount--;
      this.attempt();
    } else this.fail(code);
  }

  private reportBadConnection(): void {
    this.dispatchEvent(new Event(HttpNetworkService.BAD_CONNECTION));
  }

  private fail(code: ErrorCode): void {
    this.complete({ errorData: new NetworkError(code, '') });
  }

  private complete(response: NetworkResponse): void {
    // An answer or time-out that arrives after abandon ends here, without a callback.
    if (this.isAbandoned) return;
    // Covers errors from the parser as well as those made by fail.
    if (response.errorData) response.errorData.requestType = this.request.type;
    this.response = response;
    this.onCompleted(this);
  }
}

function toHttpCall({ httpMethod, url, builder, body }: NetworkRequest): HttpCall {
  // An empty method counts as GET, which carries no body. POST and PUT name the JSON type in their
  // headers; any other method gets a built body without those headers.
  const method = httpMethod || HttpMethod.GET;
  const namesType = method === HttpMethod.POST || method === HttpMethod.PUT;
  return {
    method,
    url,
    headers: namesType ? { 'Content-type': JSON_TYPE, Accept: JSON_TYPE } : {},
    body: method === HttpMethod.GET ? undefined : builder.buildData(body),
  };
}
