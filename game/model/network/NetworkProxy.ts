import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ErrorCode } from '#game/constants/network/ErrorCode';
import { HttpMethod } from '#game/constants/network/HttpMethod';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import type { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { StringUtils } from '#game/utils/StringUtils';
import { HttpNetworkService } from './HttpNetworkService';
import { NetworkError } from './NetworkError';
import type { NetworkRequest } from './NetworkRequest';

/** The one door for every request: it adds the session, runs the exchange and announces the outcome. */
export class NetworkProxy extends ModelProxy {
  static readonly NAME = ProxyNames.NETWORK;

  /** Whether a slow request puts the loading overlay up. */
  overlayMode = false;
  hasOverlay = false;

  private readonly services = new Set<HttpNetworkService>();
  private readonly urlParams: Record<string, unknown> = {};

  constructor() {
    super(NetworkProxy.NAME);
  }

  /** Sets a session parameter, for every request from now on. */
  addUrlParam(name: string, value: unknown): void {
    this.urlParams[name] = value;
  }

  hasServices(): boolean {
    return this.services.size > 0;
  }

  haveRequest(type: RequestType): boolean {
    return [...this.services].some((service) => service.getRequest().type === type);
  }

  /** Reports and payments, which may take long and lead a life of their own, do not count. */
  isAwaitingAnswer(): boolean {
    return [...this.services].some((service) => !service.getRequest().outlivesReload);
  }

  /** @param addParams false for an outside service, which must not learn the session */
  sendRequest(request: NetworkRequest, addParams = true): void {
    if (!request.httpMethod) {
      this.refuse(request);
      return;
    }
    const service = new HttpNetworkService();
    this.services.add(service);
    service.addEventListener(HttpNetworkService.BAD_CONNECTION, () =>
      this.sendNotification(NetworkNotifications.HANDLE_BAD_CONNECTION),
    );
    if (addParams) Object.assign(request.urlParams, this.urlParams);
    // The same on every attempt, so that the server can tell a repeat from a second request, and pays nothing twice.
    if (addParams && request.httpMethod === HttpMethod.POST)
      request.urlParams.requestId = StringUtils.generateRandomString().slice(0, 32);
    service.send(request, () => this.complete(service));
  }

  /** Their answers would be applied to a game that has started over, perhaps for another account. */
  abandonRequests(): void {
    for (const service of this.services) {
      if (service.getRequest().outlivesReload) continue;
      service.abandon();
      this.services.delete(service);
    }
  }

  private complete(service: HttpNetworkService): void {
    service.removeAllEventListeners();
    this.services.delete(service);
    this.sendNotification(NetworkNotifications.HANDLE_REMOVE_NETWORK_OVERLAY);

    const request = service.getRequest();
    const error = service.getResponseError() ?? null;
    const data = error ? null : service.getResponseData();
    const notification = error ? request.failNotification : request.successNotification;
    if (notification) this.sendNotification(notification, error ?? data);
    request.callback?.(data, error);
  }

  /** A type that the request table lacks has nowhere to go. */
  private refuse(request: NetworkRequest): void {
    console.error(`Request ${request.type} has no address and is not sent`);
    const error = new NetworkError(ErrorCode.NETWORK_ISSUE, '', request.type);
    engine.clock.after(0, () => request.callback?.(null, error));
  }
}
