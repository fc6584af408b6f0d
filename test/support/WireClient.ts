import { io, type Socket } from 'socket.io-client';
import type { EnvelopeJson } from '#game/model/network/wire/envelope';
import type { LoginJson } from '#game/model/network/wire/user';
import type { Backend } from '#server/Backend';
import { routes } from '#server/routes/index';
import { eventually } from './eventually';

const SOCKET_PATHS = { game: '/contest-service', chat: '/chat-service' };

/** A bare client of the back-end, without the game: for the back-end's own tests, or as a second player. */
export class WireClient {
  userId = '';
  sessionId = '';
  /** Goes out with every request. */
  requestId = '';

  constructor(private readonly backend: Backend) {}

  static async guest(backend: Backend, token = 'guest-token', extra: object = {}): Promise<WireClient> {
    const client = new WireClient(backend);
    await client.logIn('guest', { authToken: token, guestKey: token, ...extra });
    return client;
  }

  async logIn(platform: string, body: object): Promise<LoginJson> {
    const login = await this.data<LoginJson>(`/login/${platform}`, body);
    this.userId = login.userInfo?.userId ?? '';
    this.sessionId = login.sessionInfo?.sessionId ?? '';
    return login;
  }

  /** Sends the request of the route with that path. */
  send(path: string, body: object = {}): Promise<Response> {
    const route = routes.find((each) => each.path === path);
    if (!route) throw new Error(`No route has the path ${path}`);
    const params = new URLSearchParams({ userId: this.userId, sessionId: this.sessionId });
    if (this.requestId) params.set('requestId', this.requestId);
    return fetch(
      `${this.backend.url}${route.service}${path}?${params}`,
      route.method === 'POST' ? { method: 'POST', body: JSON.stringify(body) } : {},
    );
  }

  async code(path: string, body?: object): Promise<number> {
    const { service }: EnvelopeJson = await (await this.send(path, body)).json();
    return service.code;
  }

  async data<Data>(path: string, body?: object): Promise<Data> {
    const { service, data }: EnvelopeJson<Data> = await (await this.send(path, body)).json();
    if (service.code !== 0) throw new Error(`${path} was refused with ${service.code}: ${service.errorDescription}`);
    return data as Data;
  }

  /** Rejects when the handshake is refused. */
  async connect(name: keyof typeof SOCKET_PATHS): Promise<WireSocket> {
    const socket = io(this.backend.url, {
      path: SOCKET_PATHS[name],
      transports: ['websocket'],
      auth: { userId: this.userId, sessionId: this.sessionId },
      forceNew: true,
      reconnection: false,
    });
    const wire = new WireSocket(socket, this.backend, this.userId);
    await new Promise<void>((resolve, reject) => socket.on('connect', resolve).on('connect_error', reject));
    return wire;
  }
}

class WireSocket {
  readonly events: { event: string; payload: unknown }[] = [];

  constructor(
    readonly socket: Socket,
    private readonly backend: Backend,
    private readonly userId: string,
  ) {
    socket.onAny((event, payload) => this.events.push({ event, payload }));
  }

  /** Emits, and waits until the back-end has it. */
  async emit(event: string, payload?: unknown): Promise<void> {
    const { socketEvents } = this.backend;
    const before = socketEvents.length;
    this.socket.emit(event, payload);
    await eventually(() => socketEvents.slice(before).some((each) => each.event === event));
  }

  /** The payloads of that event, once everything sent so far has arrived. */
  async heard<Payload>(event: string): Promise<Payload[]> {
    await this.settle();
    return this.events.filter((each) => each.event === event).map(({ payload }) => payload as Payload);
  }

  /** A socket keeps its order, so nothing is under way once a marker sent now has come through. */
  async settle(): Promise<void> {
    const marker = new Promise((resolve) => this.socket.once('marker', resolve));
    this.backend.push('marker', null, { players: [this.userId] });
    this.backend.push('marker', null, { chatRoom: [this.userId] });
    await marker;
  }
}
