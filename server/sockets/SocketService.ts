import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Server as Engine } from 'engine.io';
import { Server, type Socket } from 'socket.io';
import type { Person } from '../world/State';

const MAX_MESSAGE_BYTES = 64 * 1024;

export interface Connection {
  me: Person;
  socket: Socket;
}

/**
 * One Socket.IO server, open to valid sessions only. It has an engine of its own and is handed nothing but upgrades:
 * attached in the plain way, it would also claim the HTTP requests below its path.
 */
export class SocketService {
  private readonly engine = new Engine({ transports: ['websocket'], maxHttpBufferSize: MAX_MESSAGE_BYTES });
  private readonly io = new Server({ serveClient: false }).bind(this.engine);

  constructor(
    readonly path: string,
    authenticate: (userId: unknown, sessionId: unknown) => Person,
    onConnection: (connection: Connection) => void,
  ) {
    this.io.use((socket, next) => {
      try {
        socket.data.me = authenticate(socket.handshake.auth.userId, socket.handshake.auth.sessionId);
      } catch (error) {
        return next(error as Error);
      }
      next();
    });
    this.io.on('connection', (socket) => {
      socket.join(socket.data.me.id);
      onConnection({ me: socket.data.me, socket });
    });
  }

  upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): void {
    this.engine.handleUpgrade(request as Parameters<Engine['handleUpgrade']>[0], stream, head);
  }

  emit(rooms: string[] | 'everyone', event: string, payload: unknown): void {
    if (rooms === 'everyone') this.io.emit(event, payload);
    // To Socket.IO an empty list of rooms means everybody.
    else if (rooms.length > 0) this.io.to(rooms).emit(event, payload);
  }

  emitToOthers(playerId: string, event: string, payload: unknown): void {
    this.io.except(playerId).emit(event, payload);
  }

  /** Every socket is in the room of its player's id. */
  isOccupied(room: string): boolean {
    return this.io.sockets.adapter.rooms.has(room);
  }

  ownerOf(socketId: string): string | undefined {
    return this.io.sockets.sockets.get(socketId)?.data.me.id;
  }

  newestOf(playerId: string): string | undefined {
    return [...(this.io.sockets.adapter.rooms.get(playerId) ?? [])].at(-1);
  }

  /** For good: the client does not come back by itself. */
  disconnect(playerId: string): void {
    this.io.in(playerId).disconnectSockets(true);
  }

  /** As a network failure does: the clients try to connect again. */
  dropAll(): void {
    for (const socket of this.io.sockets.sockets.values()) socket.conn.close(true);
  }

  close(): Promise<void> {
    return this.io.close();
  }
}
