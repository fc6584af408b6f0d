/*
 * Types for match schedules, cups and group stages. Rounds hold matches, a cup holds rounds and a
 * standing, and a group stage may carry a cup as its playoff.
 */
import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import type { LeaderboardRoomJson } from './leaderboard';
import type { TeamGeneralJson, TeamJson } from './team';

/**
 * A team may be null or absent, so the match has to be readable without both sides.
 */
export interface ScheduleMatchJson {
  matchId?: string;
  matchStart: number;
  matchEnd: number;
  teamL?: TeamGeneralJson | null;
  teamR?: TeamGeneralJson | null;
  goalL?: number;
  goalR?: number;
  type?: CupMatchFinalType;
  result?: ContestResultType;
  finished: boolean;
}

export interface ScheduleRoundJson {
  timestamp: number;
  matches: ScheduleMatchJson[];
}

export interface CupJson {
  rounds?: ScheduleRoundJson[];
  standing?: { place: number; team?: TeamJson | null }[];
}

export interface GroupPlayoffJson {
  availableGroups: string[];
  myGroup?: string;
  groups?: LeaderboardRoomJson[];
  playoff?: CupJson | null;
}
