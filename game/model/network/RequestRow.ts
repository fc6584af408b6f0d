import { HttpMethod } from '#game/constants/network/HttpMethod';
import type { ServiceName } from './NetworkConfig';
import type { NetworkResponseParser } from './parsers/NetworkResponseParser';

interface Outcome {
  /** Without one, the envelope's data is handed on as it came. */
  readonly parser?: new () => NetworkResponseParser;
  /** Without one, only the sender's callback learns of a success. */
  readonly success?: string;
  /** Without one, a failure ends in the reconnect popup. */
  readonly failure?: string;
}

interface Details<Member extends string> extends Outcome {
  /** The members of the JSON body. Without them, a POST sends "{}" whatever it is given. */
  readonly body?: readonly Member[];
}

export interface RequestRow<Member extends string = string> extends Details<Member> {
  readonly service: ServiceName;
  readonly method: HttpMethod;
  readonly path: string;
}

/** A failure that only the sender's callback learns of. */
export const SILENT = '';

/** A body whose members are up to the sender. */
export const ANY_BODY: readonly never[] = [];

/** The words in which the rows of one service are written. */
export function service(name: ServiceName) {
  return {
    get: (path: string, outcome: Outcome): RequestRow<never> => ({
      service: name,
      method: HttpMethod.GET,
      path,
      ...outcome,
    }),
    post: <Member extends string = never>(path: string, details?: Details<Member>): RequestRow<NoInfer<Member>> => ({
      service: name,
      method: HttpMethod.POST,
      path,
      ...details,
    }),
  };
}
