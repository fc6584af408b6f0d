import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { AnswerType } from '#game/constants/network/AnswerType';
import { ErrorCode } from '#game/constants/network/ErrorCode';
import { HttpMethod } from '#game/constants/network/HttpMethod';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { StringUtils } from '#game/utils/StringUtils';
import { HttpNetworkService } from './HttpNetworkService';
import { NetworkError } from './NetworkError';
import type { NetworkRequest } from './NetworkRequest';

/** They bring what the answer to a turn or a claim adds to. */
const STANDINGS: string[] = [RequestType.GET_PLAYER_INFO, RequestType.GET_SCORE, RequestType.GET_LEAGUE_ROOM_INFO];

const changesState = ({ httpMethod, isLookUp }: NetworkRequest): boolean => httpMethod === HttpMethod.POST && !isLookUp;

/** Reports, payments and the requests of a game that is over may take long and lead a life of their own. */
const mayChangeStandings = (request: NetworkRequest): boolean =>
  changesState(request) && !request.outlivesReload && request.isAwaited();

/** Standings that are fetched beside a claim may hold its reward, which is then added again, or take it back. */
const exclude = (one: NetworkRequest, other: NetworkRequest): boolean =>
  (STANDINGS.includes(one.type) && mayChangeStandings(other)) ||
  (STANDINGS.includes(other.type) && mayChangeStandings(one));

/** The one door for every request: it adds the session, runs the exchange and announces the outcome. */
export class NetworkProxy extends ModelProxy {
  static readonly NAME = ProxyNames.NETWORK;

  /** Whether a slow request puts the loading overlay up. */
  overlayMode = false;
  hasOverlay = false;

  /** In the order in which they were sent. One without a service is held back until those that exclude it are over. */
  private readonly requests = new Map<NetworkRequest, HttpNetworkService | undefined>();
  /** The earlier requests that the answer to one serves too. */
  private readonly replaced = new WeakMap<NetworkRequest, NetworkRequest[]>();
  private readonly urlParams: Record<string, unknown> = {};
  private requestCount = 0;

  constructor() {
    super(NetworkProxy.NAME);
  }

  /** Sets a session parameter, for every request from now on. */
  addUrlParam(name: string, value: unknown): void {
    this.urlParams[name] = value;
  }

  hasServices(): boolean {
    return this.requests.size > 0;
  }

  haveRequest(type: RequestType): boolean {
    return [...this.requests.keys()].some((request) => request.type === type);
  }

  /** While it does, standings cannot be fetched. */
  isChangingStandings(): boolean {
    return [...this.requests.keys()].some(mayChangeStandings);
  }

  /** @param addParams false for an outside service, which must not learn the session */
  sendRequest(request: NetworkRequest, addParams = true): void {
    if (!request.httpMethod) {
      this.refuse(request);
      return;
    }
    if (addParams) Object.assign(request.urlParams, this.urlParams);
    // The same on every attempt, so that the server can tell a repeat from a second request, and pays nothing twice.
    if (addParams && changesState(request)) request.urlParams.requestId = this.createRequestId();
    if (STANDINGS.includes(request.type)) this.replaceEarlier(request);
    this.requests.set(request, undefined);
    this.startRequests();
  }

  /** Their answers would be applied to a game that has started over, perhaps for another account. */
  abandonRequests(): void {
    for (const [request, service] of this.requests) {
      if (request.outlivesReload) continue;
      service?.abandon();
      this.requests.delete(request);
    }
  }

  override onRemove(): void {
    this.abandonRequests();
  }

  /** Later ids sort after earlier ones, so that the server can also tell when the network has changed the order. */
  private createRequestId(): string {
    this.requestCount++;
    const number = this.requestCount.toString(16).padStart(8, '0');
    return `${number}${StringUtils.generateRandomString().slice(0, 24)}`;
  }

  /** Whoever waits for the same standings already gets them with the new answer: the earlier one may be old, or lost. */
  private replaceEarlier(request: NetworkRequest): void {
    const earlier = [...this.requests.keys()].filter(({ type }) => type === request.type);
    for (const each of earlier) {
      this.requests.get(each)?.abandon();
      this.requests.delete(each);
    }
    this.replaced.set(
      request,
      earlier.flatMap((each) => [...(this.replaced.get(each) ?? []), each]),
    );
  }

  private startRequests(): void {
    const earlier: NetworkRequest[] = [];
    for (const [request, service] of this.requests) {
      // What was held back for a game that has ended meanwhile must not be played in the next.
      if (!service && !request.isAwaited()) {
        this.requests.delete(request);
        this.settle(request, null);
        continue;
      }
      if (!service && !earlier.some((other) => exclude(other, request))) this.start(request);
      earlier.push(request);
    }
  }

  private start(request: NetworkRequest): void {
    const service = new HttpNetworkService();
    service.addEventListener(HttpNetworkService.BAD_CONNECTION, () =>
      this.sendNotification(NetworkNotifications.HANDLE_BAD_CONNECTION),
    );
    this.requests.set(request, service);
    service.send(request, () => this.complete(service));
  }

  private complete(service: HttpNetworkService): void {
    const request = service.getRequest();
    service.removeAllEventListeners();
    this.requests.delete(request);
    this.startRequests();
    this.sendNotification(NetworkNotifications.HANDLE_REMOVE_NETWORK_OVERLAY);

    if (this.isForDeletedPlayer(request)) return;
    const error = service.getResponseError() ?? null;
    const data = error ? null : service.getResponseData();
    if (!request.isAwaited()) {
      this.settle(request, data);
      return;
    }
    const notification = error ? request.failNotification : request.successNotification;
    if (notification) this.sendNotification(notification, error ?? data);
    for (const { callback } of [...(this.replaced.get(request) ?? []), request]) callback?.(data, error);
  }

  /** The end of a request that nobody waits for any more. A failure is no news then. */
  private settle(request: NetworkRequest, data: unknown): void {
    const { successNotification } = request;
    if (data !== null && successNotification) this.sendNotification(successNotification, data, AnswerType.LATE);
    // It may have been served unheard, or before newer requests: the balances are fetched, as when energy is due.
    if (changesState(request)) this.sendNotification(StaminaNotifications.TIMER_UPDATED, 0);
  }

  /** The server refuses whoever has just been deleted, and the game is about to start over without him. */
  private isForDeletedPlayer({ type, outlivesReload }: NetworkRequest): boolean {
    return type !== RequestType.DELETE_ACCOUNT && !outlivesReload && this.haveRequest(RequestType.DELETE_ACCOUNT);
  }

  /** A type that the request table lacks has nowhere to go. */
  private refuse(request: NetworkRequest): void {
    console.error(`Request ${request.type} has no address and is not sent`);
    const error = new NetworkError(ErrorCode.NETWORK_ISSUE, '', request.type);
    engine.clock.after(0, () => request.callback?.(null, error));
  }
}
