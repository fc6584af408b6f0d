import type { Bodies } from '#engine/framework/Notification';
import { HttpMethod } from '#game/constants/network/HttpMethod';
import type { ServiceName } from './NetworkConfig';
import type { NetworkResponseParser } from './parsers/NetworkResponseParser';

/** A success whose receivers read a body needs a parser that makes it. */
type ParserFor<Success> = NetworkResponseParser & {
  parseResponse(data: never): Success extends keyof Bodies ? Bodies[Success] : unknown;
};

interface Outcome<Success extends string = string> {
  /** Without one, the envelope's data is handed on as it came. */
  readonly parser?: new () => ParserFor<NoInfer<Success>>;
  /** Without one, only the sender's callback learns of a success. */
  readonly success?: Success;
  /** Without one, a failure ends in the reconnect popup. */
  readonly failure?: string;
  /** Still retried and answered after a reload, which abandons every other request. */
  readonly outlivesReload?: boolean;
}

interface Details<Member extends string, Success extends string = string> extends Outcome<Success> {
  /** The members of the JSON body. Without them, a POST sends "{}" whatever it is given. */
  readonly body?: readonly Member[];
}

export interface RequestRow<Member extends string = string> extends Details<Member> {
  readonly service: ServiceName;
  readonly method: HttpMethod;
  readonly path: string;
  /** A POST that changes nothing at the server. */
  readonly isLookUp?: boolean;
}

/** A failure that only the sender's callback learns of. */
export const SILENT = '';

/** A body whose members are up to the sender. */
export const ANY_BODY: readonly never[] = [];

/** The words in which the rows of one service are written. */
export function service(name: ServiceName) {
  const post = <Member extends string = never, Success extends string = string>(
    path: string,
    details?: Details<Member, Success>,
  ): RequestRow<NoInfer<Member>> => ({ service: name, method: HttpMethod.POST, path, ...details });
  return {
    get: <Success extends string>(path: string, outcome: Outcome<Success>): RequestRow<never> => ({
      service: name,
      method: HttpMethod.GET,
      path,
      ...outcome,
    }),
    post,
    lookUp: <Member extends string = never, Success extends string = string>(
      path: string,
      details?: Details<Member, Success>,
    ): RequestRow<NoInfer<Member>> => ({ ...post(path, details), isLookUp: true }),
  };
}
