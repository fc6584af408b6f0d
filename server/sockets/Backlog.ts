import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import type { ServerEvents } from '#game/model/network/wire/socket';

const { ContestEvent, GateShotEvent, NewsEvent, TeamEvent } = SocketCustomEvent;

/** Without one of these a client's matches, team or news stay wrong. Others' runs and emojis are not worth telling late. */
const KEPT_EVENTS: string[] = [
  ContestEvent.SEASON_OVER,
  ContestEvent.QUICK_MATCH_ANNOUNCEMENT,
  ContestEvent.SERVER_CONTEST_CREATED,
  ContestEvent.SERVER_CONTEST_GOAL,
  ContestEvent.SERVER_CONTEST_SEGMENT_CLOSED,
  ContestEvent.SERVER_CONTEST_FINISHED,
  GateShotEvent.SERVER_GATESHOT,
  NewsEvent.SERVER_NEWS_ADDED,
  TeamEvent.SERVER_TEAM_PLAYER_SENT_PRESENT,
  TeamEvent.SERVER_TEAM_PLAYER_JOINED,
  TeamEvent.SERVER_TEAM_PLAYER_LEFT,
  TeamEvent.SERVER_TEAM_PLAYER_LEVEL_UP,
  TeamEvent.SERVER_TEAM_PLAYER_DATA_UPDATED,
  TeamEvent.SERVER_TEAM_PLAYER_NEW_CAPTAIN,
  TeamEvent.SERVER_TEAM_PLAYER_KICKED,
  TeamEvent.SERVER_TEAM_APPLICATION_CREATED,
  TeamEvent.SERVER_TEAM_APPLICATION_CANCELED,
  TeamEvent.SERVER_TEAM_APPLICATION_ACCEPTED,
  TeamEvent.SERVER_TEAM_APPLICATION_REJECTED,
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

/** What has befallen a player since he fetched his team and matches, while no socket of his was there to hear it. */
export class Backlog {
  private readonly missed = new Map<string, Missed[]>();

  restart(playerId: string): void {
    this.missed.set(playerId, []);
  }

  end(playerId: string): void {
    this.missed.delete(playerId);
  }

  keep(playerIds: string[], event: string, payload: unknown): void {
    const lists = playerIds
      .filter((id) => KEPT_EVENTS.includes(event) || isOwnRun(id, event, payload))
      .map((id) => this.missed.get(id))
      .filter((missed) => missed !== undefined);
    if (lists.length === 0) return;
    // One copy for all, since a payload may hold records of the match, which goes on.
    const entry: Missed = { event, payload: structuredClone(payload) };
    for (const missed of lists) {
      missed.push(entry);
      if (missed.length > LENGTH) missed.shift();
    }
  }

  /** Oldest first. */
  take(playerId: string): Missed[] {
    return this.missed.get(playerId)?.splice(0) ?? [];
  }
}
