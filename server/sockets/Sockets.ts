/*
 * Connects clients to the world over two sockets, one for the game and one for chat. An upgrade
 * goes to the service whose path matches, the handshake is checked against the world's accounts,
 * and incoming events then run their routes' handlers through `serve`. In the other direction
 * `push` picks the rooms for an audience. Events for named players or their team rooms also go to
 * the backlog for those who are absent, and `catchUp` delivers them once the client has joined its
 * room.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Body } from '../Body';
import { describeError } from '../describeError';
import { Refusal } from '../Refusal';
import type { ReportLog } from '../ReportLog';
import type { Audience, Pushes } from '../world/Pushes';
import type { World } from '../world/World';
import { Backlog } from './Backlog';
import { socketRoutes } from './events';
import { CONNECTED, QUICK_MATCH_ROOM, type SocketName, type SocketRoute, teamRoomOf } from './SocketRoute';
import { type Connection, SocketService } from './SocketService';

/**
 * What `onEvent` hears of an event from a client, whether or not a route handles it. The payload
 * is as the client sent it, unchecked.
 */
export interface ReceivedEvent {
  socket: SocketName;
  userId: string;
  event: string;
  payload: unknown;
}

/** The game socket and the chat socket: what clients say on them, and the world's way to push to them. */
export class Sockets implements Pushes {
  /** Turns every handshake down while set. */
  refusing = false;

  /**
   * `createService` reads no constructor argument until a handshake or a connection arrives, so it
   * can run in a field initializer.
   */
  private readonly game = this.createService('game', '/contest-service');
  private readonly chat = this.createService('chat', '/chat-service');
  private readonly backlog = new Backlog();
  private readonly services = [this.game, this.chat];

  /**
   * The world is asked for anew at each handshake and event, so a replaced world takes effect
   * without new sockets.
   */
  constructor(
    private readonly currentWorld: () => World,
    private readonly reports: ReportLog,
    private readonly log: (line: string) => void,
    private readonly onEvent: (event: ReceivedEvent) => void,
  ) {}

  /** Takes the upgrade if its path is exactly one of ours. */
  upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): boolean {
    // The query is cut off first: `/chat-service/?a=1` matches, `/chat-service/more` does not.
    const [pathname] = (request.url ?? '').split('?');
    const service = this.services.find(({ path }) => pathname === path || pathname === `${path}/`);
    service?.upgrade(request, stream, head);
    return service !== undefined;
  }

  /**
   * The string has to be ruled out first, since `in` throws on one. Only the `players`, `teamRoom`
   * and `quickMatchRoom` audiences are kept for the absent; the others reach whoever is connected
   * now.
   */
  push(audience: Audience, event: string, payload: unknown): void {
    if (audience === 'everyone') this.game.emit(audience, event, payload);
    else if ('others' in audience) this.game.emitToOthers(audience.others, event, payload);
    else if ('socket' in audience) this.game.emit([audience.socket], event, payload);
    else if ('players' in audience) this.tell(audience.players, (id) => id, event, payload);
    else if ('teamRoom' in audience) this.tell(audience.teamRoom, teamRoomOf, event, payload);
    else if ('quickMatchRoom' in audience) {
      this.game.emit([QUICK_MATCH_ROOM], event, payload);
      // Clients join this room right after their team's.
      this.keepForAbsent(audience.quickMatchRoom, teamRoomOf, event, payload);
    } else this.chat.emit(audience.chatRoom.map(teamRoomOf), event, payload);
  }

  markUpToDate(playerId: string): void {
    this.backlog.restart(playerId);
  }

  /**
   * Sends to the one socket that asks, not to the player's room, so his other devices don't get
   * the events again.
   */
  catchUp(playerId: string, socketId: string): void {
    for (const { event, payload } of this.backlog.take(playerId)) this.game.emit([socketId], event, payload);
  }

  isConnected(playerId: string): boolean {
    return this.game.isOccupied(playerId);
  }

  ownerOf(socketId: string): string | undefined {
    return this.game.ownerOf(socketId);
  }

  connectionOf(playerId: string): string | undefined {
    return this.game.newestOf(playerId);
  }

  disconnect(playerId: string): void {
    for (const service of this.services) service.disconnect(playerId);
    this.backlog.end(playerId);
  }

  dropAll(): void {
    for (const service of this.services) service.dropAll();
  }

  async close(): Promise<void> {
    await Promise.all(this.services.map((service) => service.close()));
  }

  /**
   * `roomOf` decides both where the event goes and who counts as absent, so the two can't
   * disagree. With a's room occupied and b's empty, both rooms are addressed but the backlog keeps
   * the event for b alone.
   */
  private tell(playerIds: string[], roomOf: (playerId: string) => string, event: string, payload: unknown): void {
    this.game.emit(playerIds.map(roomOf), event, payload);
    this.keepForAbsent(playerIds, roomOf, event, payload);
  }

  private keepForAbsent(playerIds: string[], roomOf: (playerId: string) => string, event: string, payload: unknown) {
    const absent = playerIds.filter((id) => !this.game.isOccupied(roomOf(id)));
    this.backlog.keep(absent, event, payload);
  }

  private createService(name: SocketName, path: string): SocketService {
    const authenticate = (userId: unknown, sessionId: unknown) => {
      if (this.refusing) throw new Refusal('Refused on order');
      return this.currentWorld().accounts.authenticate(userId, sessionId);
    };
    return new SocketService(path, authenticate, (connection) => {
      const { me, socket } = connection;
      socket.onAny((event, payload) => this.onEvent({ socket: name, userId: me.id, event, payload }));
      for (const route of socketRoutes.filter((each) => each.socket === name)) {
        // `CONNECTED` is served at once, while the connection is being set up; the other routes
        // wait as listeners.
        if (route.event === CONNECTED) this.serve(route, connection);
        else socket.on(route.event, (payload) => this.serve(route, connection, payload));
      }
    });
  }

  /** An error that left a listener would end the process. */
  private serve({ handle, refusalEvent }: SocketRoute, { me, socket }: Connection, payload?: unknown): void {
    const join = (room: string) => void socket.join(room);
    try {
      handle({
        world: this.currentWorld(),
        me,
        socketId: socket.id,
        body: new Body(payload),
        reports: this.reports,
        join,
      });
    } catch (error) {
      // A refusal is an expected answer: it is not logged, and it reaches the client only if the
      // route names a `refusalEvent`.
      if (!(error instanceof Refusal)) this.log(`A socket event failed: ${describeError(error)}`);
      else if (refusalEvent) socket.emit(refusalEvent, { code: error.code, message: error.message });
    }
  }
}
