/**
 * The short way from a request type to the server. The compiler checks a body's members against the type's row.
 *
 *     sendRequest(RequestType.JOIN_TEAM, { teamId });
 */
import { facade } from '#engine/framework/Facade';
import type { RequestType } from '#game/constants/network/RequestType';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { NetworkProxy } from './NetworkProxy';
import type { NetworkRequest, RequestCallback } from './NetworkRequest';
import { NetworkRequestsFactory } from './NetworkRequestsFactory';
import { RequestParamsProvider } from './RequestParamsProvider';
import type { RequestRow } from './RequestRow';
import type { requestTable } from './requestTable';

type Table = typeof requestTable;
type Members<Row> = Row extends RequestRow<infer Member> ? Member : never;

export type RequestBody<Type extends RequestType> = Type extends keyof Table
  ? { readonly [Member in Members<Table[Type]>]?: unknown }
  : object;

export function createRequest<Type extends RequestType>(type: Type, body?: RequestBody<Type>): NetworkRequest {
  return facade.retrieveProxy(NetworkRequestsFactory).createRequest(type, body && new RequestParamsProvider(body));
}

export function sendRequest<Type extends RequestType>(
  type: Type,
  body?: RequestBody<Type>,
  callback?: RequestCallback,
): void {
  facade.retrieveProxy(NetworkProxy).sendRequest(createRequest(type, body).setCallback(callback));
}

/** As `sendRequest`, for a scenario that is running. Once that has ended, in whatever way, nobody waits for the answer. */
export function sendRequestFor<Type extends RequestType>(
  scenarioName: string,
  type: Type,
  body?: RequestBody<Type>,
): void {
  const scenarios = facade.retrieveProxy(ModelActionsProxy);
  const scenario = scenarios.getAction(scenarioName);
  const request = createRequest(type, body);
  if (scenario) request.isAwaited = () => scenarios.getAllActions().includes(scenario);
  facade.retrieveProxy(NetworkProxy).sendRequest(request);
}
