import type { IncomingMessage, ServerResponse } from 'node:http';
import { Body } from '../Body';
import { describeError } from '../describeError';
import { REFUSED, Refusal } from '../Refusal';
import type { ReportLog } from '../ReportLog';
import { routes } from '../routes';
import type { World } from '../world/World';
import { Faults } from './Faults';
import { Repeats } from './Repeats';
import { jsonReply, type Reply, refusalReply, send, successReply, textReply } from './Reply';
import { IMAGES_PATH, type Route, Service } from './Route';

const MAX_BODY_LENGTH = 64 * 1024;
const GEOLOCATION_PATH = '/json';
const SERVICE_PATHS = [...Object.values(Service), IMAGES_PATH];

export type ImageReader = (name: string) => Promise<Uint8Array | undefined>;

/** The saved world, as far as the services are concerned with it. */
export interface Disk {
  /** A request has changed the world. */
  noteChange(): void;
  /** Whether such a change will be kept. */
  isSound(): boolean;
  /** Saves the world now. Returns whether that went well. */
  save(): boolean;
}

export interface ReceivedRequest {
  method: string;
  /** Below its service, as the routes have it. */
  path: string;
  query: Record<string, string>;
  body: unknown;
}

/** The HTTP side of the services: finds the route, checks the session, and wraps the answer in its envelope. */
export class Services {
  readonly faults = new Faults();
  /** Saved with the world, so that a restart between two tries pays nothing twice. */
  private readonly repeats: Repeats;
  /** Never saved: the answer to a login holds its tokens. */
  private readonly openRepeats = new Repeats();
  private readonly routes = new Map(routes.map((route) => [`${route.method} ${route.service}${route.path}`, route]));

  constructor(
    private readonly world: World,
    private readonly reports: ReportLog,
    private readonly log: (line: string) => void,
    private readonly onRequest: (request: ReceivedRequest) => void,
    private readonly disk: Disk,
    private readonly readImage?: ImageReader,
  ) {
    this.repeats = new Repeats(world.state.replies);
  }

  handles(pathname: string): boolean {
    return pathname === GEOLOCATION_PATH || serviceOf(pathname) !== undefined;
  }

  async serve(request: IncomingMessage, response: ServerResponse, url: URL): Promise<void> {
    const text = await readBody(request);
    if (text === undefined) return send(response, refusalReply(REFUSED, 'The body is too long', 413));

    const received: ReceivedRequest = {
      method: request.method ?? '',
      path: url.pathname.slice(serviceOf(url.pathname)?.length),
      query: Object.fromEntries(url.searchParams),
      body: parseJson(text),
    };
    this.onRequest(received);
    const image = serviceOf(url.pathname) === IMAGES_PATH ? await this.image(received.path) : undefined;
    const serve = () => image ?? this.answer(received, url);
    const fault = this.faults.take(received.path);
    const reply = await (fault ? fault(serve) : serve());
    if (reply) send(response, reply);
    else response.destroy();
  }

  private async image(path: string): Promise<Reply> {
    const name = /^\/(\w+)\.png$/.exec(path)?.[1];
    const body = name && !this.world.script.missingImages.has(name) && (await this.readImage?.(name));
    return body ? { status: 200, type: 'image/png', body } : textReply(404, 'Not found');
  }

  private answer(received: ReceivedRequest, url: URL): Reply {
    if (url.pathname === GEOLOCATION_PATH) return jsonReply({ country: this.world.options.country });
    const route = this.routes.get(`${received.method} ${url.pathname}`);
    if (!route) return refusalReply(REFUSED, 'No such request', 404);
    const repeats = route.needsSession ? this.repeats : this.openRepeats;
    return (route.changes && repeats.find(url, this.world.clock())) || this.follow(route, received, url, repeats);
  }

  private follow(route: Route, { query, body }: ReceivedRequest, url: URL, repeats: Repeats): Reply {
    const { world, reports, disk } = this;
    const save = () => requireKept(disk.save());
    try {
      // A login is let through, since nothing would be lost with it.
      if (route.changes && route.needsSession) requireKept(disk.isSound());
      world.update();
      const authenticate = () => world.accounts.authenticate(query.userId, query.sessionId);
      const { requestId = '' } = query;
      const call = { world, reports, origin: url.origin, save, requestId, body: new Body(body) };
      const data = route.answer(call, authenticate);
      const reply = successReply(data);
      if (route.changes) {
        repeats.remember(url, { ...reply, playerId: query.userId, time: world.now });
        disk.noteChange();
      }
      return reply;
    } catch (error) {
      if (error instanceof Refusal) return refusalReply(error.code, error.message);
      // Only the route is named: the address holds the session id.
      this.log(`${route.method} ${route.path} failed: ${describeError(error)}`);
      return refusalReply(REFUSED, 'Internal error', 500);
    }
  }
}

function requireKept(isKept: boolean): void {
  if (!isKept) throw new Refusal('The world cannot be saved at present');
}

function serviceOf(pathname: string): string | undefined {
  return SERVICE_PATHS.find((path) => pathname.startsWith(`${path}/`));
}

/** None for a body over the limit, which is still read to its end so that the answer gets through. */
async function readBody(request: IncomingMessage): Promise<string | undefined> {
  let text = '';
  for await (const chunk of request.setEncoding('utf8')) {
    if (text.length <= MAX_BODY_LENGTH) text += chunk;
  }
  return text.length <= MAX_BODY_LENGTH ? text : undefined;
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
