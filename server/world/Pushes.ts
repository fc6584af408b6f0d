/** Who is to hear an event. */
export type Audience =
  /** These players, on every game socket that they hold. */
  | { players: string[] }
  /** Those of these players who have joined their team's room. */
  | { teamRoom: string[] }
  /** Those of these players who have joined their team's chat. */
  | { chatRoom: string[] }
  /** One connection of the game socket, by its id. */
  | { socket: string }
  /** Everybody who has joined the quick match room. What these players miss is kept for them. */
  | { quickMatchRoom: string[] }
  /** Everybody but that player. */
  | { others: string }
  | 'everyone';

/** The world's way out to the sockets. */
export interface Pushes {
  push(audience: Audience, event: string, payload: unknown): void;
  /** The player has been given his matches as they stand. What he misses of them from now on is kept for him. */
  markUpToDate(playerId: string): void;
  /** Tells that connection of the game socket what its player has missed. */
  catchUp(playerId: string, socketId: string): void;
  isConnected(playerId: string): boolean;
  /** The player who holds that connection of the game socket. */
  ownerOf(socketId: string): string | undefined;
  /** The newest one that the player holds of the game socket. */
  connectionOf(playerId: string): string | undefined;
  /** For good. */
  disconnect(playerId: string): void;
}
