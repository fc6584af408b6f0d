import type { Body } from '../Body';
import type { ReportLog } from '../ReportLog';
import type { Person } from '../world/State';
import type { World } from '../world/World';

/** Where each service lies below the base address. */
export enum Service {
  GAME = '/game-server/api',
  DEBUG = '/game-server/debug',
  USER = '/user-service/api',
  FUNNEL = '/funnel-service/api',
  PAYMENT = '/payment-service/api',
  CONTEST = '/contest-service/api',
  CHAT = '/chat-service/api',
}

export const IMAGES_PATH = '/images';

interface OpenCall {
  world: World;
  body: Body;
  /** A client's later requests have ids that sort after those of its earlier ones. Empty if it sends none. */
  requestId: string;
  reports: ReportLog;
  /** The address under which the client reached us. */
  origin: string;
  /** Puts the world on the disk before the answer goes out, or refuses the request. */
  save(): void;
}

export interface Call extends OpenCall {
  /** Whose session it is: the only source of identity, membership and captaincy. */
  me: Person;
}

/** One request of the protocol. What `answer` returns is the envelope's data; it throws a `Refusal` to say no. */
export interface Route {
  method: 'GET' | 'POST';
  service: Service;
  path: string;
  needsSession: boolean;
  /** Whether it changes the world. */
  changes: boolean;
  answer(call: OpenCall, authenticate: () => Person): unknown;
}

function withSession(method: Route['method'], changes: boolean) {
  return (service: Service, path: string, answer: (call: Call) => unknown): Route => ({
    method,
    service,
    path,
    needsSession: true,
    changes,
    answer: (call, authenticate) => answer({ ...call, me: authenticate() }),
  });
}

export const get = withSession('GET', false);
export const post = withSession('POST', true);
/** A POST that leaves the world as it is. */
export const lookUp = withSession('POST', false);

/** A POST that needs no session. */
export function openPost(service: Service, path: string, answer: (call: OpenCall) => unknown): Route {
  return { method: 'POST', service, path, needsSession: false, changes: true, answer };
}
