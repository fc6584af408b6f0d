/**
 * The short way from a request type to the server. What a type carries stands in `RequestBodies`.
 *
 *     sendRequest(RequestType.JOIN_TEAM, { teamId });
 */
import { facade } from '#engine/framework/Facade';
import type { RequestType } from '#game/constants/network/RequestType';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { NetworkProxy } from './NetworkProxy';
import type { NetworkRequest } from './NetworkRequest';
import { NetworkRequestsFactory } from './NetworkRequestsFactory';
import { RequestParamsProvider } from './RequestParamsProvider';
import type { RequestBodies } from './wire/requests';

export type RequestBodyOf<Type extends RequestType> = Type extends keyof RequestBodies
  ? RequestBodies[Type]
  : undefined;

export type RequestArgument<Type extends RequestType> =
  undefined extends RequestBodyOf<Type> ? [body?: RequestBodyOf<Type>] : [body: RequestBodyOf<Type>];

export function createRequest<Type extends RequestType>(type: Type, ...[body]: RequestArgument<Type>): NetworkRequest {
  return facade.retrieveProxy(NetworkRequestsFactory).createRequest(type, body && new RequestParamsProvider(body));
}

/** Whoever wants to hear of the outcome may set a callback on the request. */
export function sendRequest<Type extends RequestType>(type: Type, ...body: RequestArgument<Type>): NetworkRequest {
  const request = createRequest(type, ...body);
  facade.retrieveProxy(NetworkProxy).sendRequest(request);
  return request;
}

/** As `sendRequest`, for a scenario that is running. Once that has ended, in whatever way, nobody waits for the answer. */
export function sendRequestFor<Type extends RequestType>(
  scenarioName: string,
  type: Type,
  ...body: RequestArgument<Type>
): void {
  const scenarios = facade.retrieveProxy(ModelActionsProxy);
  const scenario = scenarios.getAction(scenarioName);
  const request = sendRequest(type, ...body);
  if (scenario) request.isAwaited = () => scenarios.getAllActions().includes(scenario);
}
