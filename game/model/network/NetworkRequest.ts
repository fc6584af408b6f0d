import type { HttpMethod } from '#game/constants/network/HttpMethod';
import type { NetworkError } from './NetworkError';
import { NetworkRequestDataBuilder } from './NetworkRequestDataBuilder';
import { NetworkResponseParser } from './parsers/NetworkResponseParser';

type RequestCallback = (data: unknown, error: NetworkError | null) => void;

/** One request: where it goes, what it carries, how its answer is read and what is announced afterwards. */
export class NetworkRequest {
  /** Names the request in its errors; it never travels. */
  type = '';
  parser = new NetworkResponseParser();
  builder = new NetworkRequestDataBuilder();
  /** The service's address. */
  endpoint = '';
  /** The path below it. */
  command = '';
  httpMethod: HttpMethod | '' = '';
  urlParams: Record<string, unknown> = {};
  body: object = {};
  /** Sent with the parsed data; empty for none. */
  successNotification = '';
  /** Sent with the `NetworkError`; empty for none. */
  failNotification = '';
  /** A POST that changes nothing at the server. */
  isLookUp = false;
  outlivesReload = false;
  /** Once nobody waits for the answer any more, no further attempt is made, and one that still comes is only booked. */
  isAwaited = (): boolean => true;
  /** Called after the notification, so it finds the answer applied. */
  callback: RequestCallback | undefined;

  /** Parameters are not percent-encoded: their values are ids and keys that the services have issued. */
  get url(): string {
    const params = Object.entries(this.urlParams);
    const query = params.map(([name, value]) => `${name}=${value}`).join('&');
    const url = `${this.endpoint}${this.command}${query && `?${query}`}`;
    return params.reduce((text, [name, value]) => text.replace(`{${name}}`, () => String(value)), url);
  }

  setCallback(callback: RequestCallback | undefined): this {
    this.callback = callback;
    return this;
  }
}
