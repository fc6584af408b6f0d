import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import type { ServerEvents } from '#game/model/network/wire/socket';

const { ContestEvent } = SocketCustomEvent;

/** Without one of these a client's list of matches stays wrong. Others' runs and emojis are not worth telling late. */
const KEPT_EVENTS: string[] = [
  ContestEvent.SERVER_CONTEST_CREATED,
  ContestEvent.SERVER_CONTEST_GOAL,
  ContestEvent.SERVER_CONTEST_SEGMENT_CLOSED,
  ContestEvent.SERVER_CONTEST_FINISHED,
];
/** The player's distance is added up from his runs: one that is missing leaves him behind until the segment's end. */
const isOwnRun = (playerId: string, event: string, payload: unknown): boolean =>
  event === ContestEvent.SERVER_CONTEST_SEGMENT_UPDATE &&
  (payload as ServerEvents['contestSegmentUpdate']).playerId === playerId;

/** About a whole match. Who stays away for longer loads his list again. */
const LENGTH = 300;

interface Missed {
  event: string;
  payload: unknown;
}

/** What has become of a player's matches since he fetched their list, while no socket of his was there to hear it. */
export class Backlog {
  private readonly missed = new Map<string, Missed[]>();

  restart(playerId: string): void {
    this.missed.set(playerId, []);
  }

  keep(playerId: string, event: string, payload: unknown): void {
    const missed = this.missed.get(playerId);
    if (!missed || !(KEPT_EVENTS.includes(event) || isOwnRun(playerId, event, payload))) return;
    // A copy, since a payload may hold records of the match, which goes on.
    missed.push({ event, payload: structuredClone(payload) });
    if (missed.length > LENGTH) missed.shift();
  }

  /** Oldest first. */
  take(playerId: string): Missed[] {
    return this.missed.get(playerId)?.splice(0) ?? [];
  }
}
