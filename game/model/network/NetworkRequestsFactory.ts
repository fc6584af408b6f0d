/*
 * Builds a NetworkRequest from a request type by looking up its row in the request table. The row
 * gives the endpoint, command, HTTP method, flags, parser and notifications, and the caller's
 * provider gives the body. A type without a row is logged and still yields a request, which gets
 * just its type and a failure notification here.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import type { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { NetworkConfig } from './NetworkConfig';
import { NetworkRequest } from './NetworkRequest';
import type { RequestParamsProvider } from './RequestParamsProvider';
import type { RequestRow } from './RequestRow';
import { requestTable } from './requestTable';

/**
 * Widened to a partial record so that the compiler makes createRequest deal with a type that has
 * no row.
 */
const rows: Partial<Record<RequestType, RequestRow>> = requestTable;

/** Turns a row of the request table into a request that is ready to be sent. */
export class NetworkRequestsFactory extends ModelProxy {
  static readonly NAME = ProxyNames.NETWORK_REQUESTS_FACTORY;

  constructor() {
    super(NetworkRequestsFactory.NAME);
  }

  createRequest(type: RequestType, paramsProvider?: RequestParamsProvider): NetworkRequest {
    const row = rows[type];
    const request = new NetworkRequest();
    request.type = type;
    // Set before the row is checked, so that a request without a row has a failure notification
    // too.
    request.failNotification = row?.failure ?? NetworkNotifications.HANDLE_SERVER_ERROR;
    if (!row) {
      console.log(`Request ${type} not implemented`);
      return request;
    }
    request.endpoint = NetworkConfig[row.service];
    request.command = row.path;
    request.httpMethod = row.method;
    request.isLookUp = row.isLookUp ?? false;
    request.outlivesReload = row.outlivesReload ?? false;
    if (paramsProvider) request.body = paramsProvider.getParams();
    // Each request gets a parser of its own, so fields of a parser are not shared between
    // requests.
    if (row.parser) request.parser = new row.parser();
    if (row.success) request.successNotification = row.success;
    return request;
  }
}
