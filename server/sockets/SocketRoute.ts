import type { Body } from '../Body';
import type { ReportLog } from '../ReportLog';
import type { Person } from '../world/State';
import type { World } from '../world/World';

export type SocketName = 'game' | 'chat';

/** The beginning and the end of a connection, which are handled as its events are. No client can emit them. */
export const CONNECTED = 'connect';
export const DISCONNECTED = 'disconnect';

export const QUICK_MATCH_ROOM = 'quickMatch';

/**
 * A player has a room of their own for "my team", whichever that is when an event goes out. So the team ids that a
 * client sends with its joins give it no access, and a change of team needs no new join.
 */
export const teamRoomOf = (playerId: string) => `team of ${playerId}`;

export interface SocketCall {
  world: World;
  /** Whose connection it is: the only source of the sender's identity. */
  me: Person;
  socketId: string;
  body: Body;
  reports: ReportLog;
  join(room: string): void;
}

/** One event that a client may send. Its handler throws a `Refusal` to say no. */
export interface SocketRoute {
  socket: SocketName;
  event: string;
  handle(call: SocketCall): void;
  /** The event that tells the sender of a refusal; without one, a refused event is dropped. */
  refusalEvent?: string;
}

const onSocket =
  (socket: SocketName) =>
  (event: string, handle: SocketRoute['handle'], refusalEvent?: string): SocketRoute => ({
    socket,
    event,
    handle,
    refusalEvent,
  });

export const onGameSocket = onSocket('game');
export const onChatSocket = onSocket('chat');
