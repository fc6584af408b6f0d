/*
 * Types the JSON of team rankings, within one league room and globally, and of a single player's
 * line in a ranking. Both team lines extend one base, so code that needs only place, wins and
 * avatar can take either.
 */
import type { LeagueLeaderboardTeamState } from '#game/constants/leaderboard/LeagueLeaderboardTeamState';
import type { ScheduleRoundJson } from './cup';
import type { TeamAvatarJson } from './team';

export interface TeamStandingJson {
  teamId: string;
  name: string;
  avatar?: TeamAvatarJson;
  standing: number;
  win: number;
  level: number;
}

export interface RoomStandingJson extends TeamStandingJson {
  played: number;
  draw: number;
  loss: number;
  points: number;
  state: LeagueLeaderboardTeamState;
}

export interface LeaderboardRoomJson {
  standings?: RoomStandingJson[];
  schedule?: ScheduleRoundJson[];
  name?: string;
}

export interface GlobalStandingJson extends TeamStandingJson {
  leagueId: number;
}

export interface GlobalLeaderboardJson {
  /**
   * May be null as well as absent, unlike `myRank`, so a test for undefined alone is not enough.
   */
  size?: number | null;
  myRank?: number;
  standings?: GlobalStandingJson[];
}

export interface PlayerStandingJson {
  userId: string;
  nickname: string;
  avatar?: string;
  premiumUntil?: number;
  score: number;
  standing: number;
}
