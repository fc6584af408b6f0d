import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { Body } from '../Body';
import { describeError } from '../describeError';
import { Refusal } from '../Refusal';
import type { ReportLog } from '../ReportLog';
import type { Audience, Pushes } from '../world/Pushes';
import type { World } from '../world/World';
import { type Connection, SocketService } from './SocketService';

const { ClientEvent, ChatEvent } = SocketCustomEvent;

const QUICK_MATCH_ROOM = 'quickMatch';

/**
 * A player has a room of their own for "my team", whichever that is when an event goes out. So the team ids that a
 * client sends with its joins give it no access, and a change of team needs no new join.
 */
const teamRoomOf = (playerId: string) => `team of ${playerId}`;

export interface ReceivedEvent {
  socket: 'game' | 'chat';
  userId: string;
  event: string;
  payload: unknown;
}

/** The game socket and the chat socket: what clients say on them, and the world's way to push to them. */
export class Sockets implements Pushes {
  /** Turns every handshake down while set. */
  refusing = false;

  private readonly game = this.createService('game', '/contest-service', (connection) => this.serveGame(connection));
  private readonly chat = this.createService('chat', '/chat-service', (connection) => this.serveChat(connection));
  private readonly services = [this.game, this.chat];

  constructor(
    private readonly currentWorld: () => World,
    private readonly reports: ReportLog,
    private readonly log: (line: string) => void,
    private readonly onEvent: (event: ReceivedEvent) => void,
  ) {}

  /** Takes the upgrade if its path is exactly one of ours. */
  upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): boolean {
    const [pathname] = (request.url ?? '').split('?');
    const service = this.services.find(({ path }) => pathname === path || pathname === `${path}/`);
    service?.upgrade(request, stream, head);
    return service !== undefined;
  }

  push(audience: Audience, event: string, payload: unknown): void {
    if (audience === 'everyone') this.game.emit(audience, event, payload);
    else if (audience === 'quickMatchRoom') this.game.emit([QUICK_MATCH_ROOM], event, payload);
    else if ('players' in audience) this.game.emit(audience.players, event, payload);
    else if ('teamRoom' in audience) this.game.emit(audience.teamRoom.map(teamRoomOf), event, payload);
    else this.chat.emit(audience.chatRoom.map(teamRoomOf), event, payload);
  }

  disconnect(playerId: string): void {
    for (const service of this.services) service.disconnect(playerId);
  }

  dropAll(): void {
    for (const service of this.services) service.dropAll();
  }

  async close(): Promise<void> {
    await Promise.all(this.services.map((service) => service.close()));
  }

  private createService(name: ReceivedEvent['socket'], path: string, serve: (connection: Connection) => void) {
    const authenticate = (userId: unknown, sessionId: unknown) => {
      if (this.refusing) throw new Refusal('Refused on order');
      return this.currentWorld().accounts.authenticate(userId, sessionId);
    };
    return new SocketService(path, authenticate, (connection) => {
      connection.socket.onAny((event, payload) => {
        this.onEvent({ socket: name, userId: connection.me.id, event, payload });
      });
      serve(connection);
    });
  }

  private serveGame({ me, socket }: Connection): void {
    const updatePresence = this.handler((world) => world.players.setOnline(me, this.game.isConnected(me.id)));
    updatePresence();
    socket.on('disconnect', updatePresence);
    socket.on(ClientEvent.CLIENT_JOIN_ROOM, () => socket.join(teamRoomOf(me.id)));
    socket.on(ClientEvent.CLIENT_JOIN_QUICK_MATCH_ROOM, () => socket.join(QUICK_MATCH_ROOM));
    socket.on(
      ClientEvent.CLIENT_LOG,
      this.handler((world, body) =>
        this.reports.append('socket', world.now, { userId: me.id, text: body.text('text') }),
      ),
    );
  }

  private serveChat({ me, socket }: Connection): void {
    const join = () => socket.join(teamRoomOf(me.id));
    const say = (world: World, body: Body) => {
      // The writer hears the own line even if the join got lost.
      join();
      world.chat.say(me, body.text('text'), body.flag('isSpecial'));
    };
    const refuse = ({ code, message }: Refusal) => socket.emit(ChatEvent.SERVER_CHAT_ERROR, { code, message });
    socket.on(ClientEvent.CLIENT_JOIN_ROOM, join);
    socket.on(ChatEvent.CLIENT_SEND_CHAT_MESSAGE, this.handler(say, refuse));
  }

  /** An error that left a listener would end the process. */
  private handler(handle: (world: World, body: Body) => void, onRefusal?: (refusal: Refusal) => void) {
    return (payload?: unknown): void => {
      try {
        handle(this.currentWorld(), new Body(payload));
      } catch (error) {
        if (error instanceof Refusal) onRefusal?.(error);
        else this.log(`A socket event failed: ${describeError(error)}`);
      }
    };
  }
}
