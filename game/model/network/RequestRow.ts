import type { Bodies } from '#engine/framework/Notification';
import { HttpMethod } from '#game/constants/network/HttpMethod';
import type { ServiceName } from './NetworkConfig';
import type { NetworkResponseParser } from './parsers/NetworkResponseParser';

type ParserFor<Body> = new () => NetworkResponseParser & { parseResponse(data: never): Body };

/** A success whose receivers read a body needs a parser that makes it. */
type Parsing<Success> = Success extends keyof Bodies
  ? { readonly parser: ParserFor<Bodies[Success]> }
  : { readonly parser?: ParserFor<unknown> };

interface Outcome<Success extends string = string> {
  /** Without one, only the sender's callback learns of a success. */
  readonly success?: Success;
  /** Without one, a failure ends in the reconnect popup. */
  readonly failure?: string;
  /** Still retried and answered after a reload, which abandons every other request. */
  readonly outlivesReload?: boolean;
}

export interface RequestRow extends Outcome {
  /** Without one, the envelope's data is handed on as it came. */
  readonly parser?: ParserFor<unknown>;
  readonly service: ServiceName;
  readonly method: HttpMethod;
  readonly path: string;
  /** A POST that changes nothing at the server. */
  readonly isLookUp?: boolean;
}

/** A failure that only the sender's callback learns of. */
export const SILENT = '';

/** The words in which the rows of one service are written. */
export function service(name: ServiceName) {
  const word =
    (method: HttpMethod, isLookUp?: boolean) =>
    <Success extends string>(path: string, outcome?: Outcome<Success> & Parsing<NoInfer<Success>>): RequestRow => ({
      service: name,
      method,
      path,
      isLookUp,
      ...outcome,
    });
  return { get: word(HttpMethod.GET), post: word(HttpMethod.POST), lookUp: word(HttpMethod.POST, true) };
}
