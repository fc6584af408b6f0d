/*
 * Shapes the season: its timing, transfer windows, goals, trophies and the rewards set for each
 * match type. Claiming a season reward is answered with the goods and the stamina fields inherited
 * from the base.
 */
import type { MatchType } from '#game/constants/contest/MatchType';
import type { GoodsJson, PlaceRewardJson, StaminaJson } from './goods';
import type { TeamAvatarJson } from './team';

export interface TrophyJson {
  season: number;
  roomType: MatchType;
  place: number;
  new: boolean;
  teamId: string;
  teamName: string;
  leagueId: number;
  region: string;
  teamAvatar?: TeamAvatarJson;
  reward?: GoodsJson[];
  availableMatches: MatchType[];
}

export interface SeasonRewardConfigJson {
  matchType: MatchType;
  rewards?: PlaceRewardJson[];
}

export interface SeasonJson {
  seasonNumber: number;
  timeLeft: number;
  seasonDuration: number;
  startTime: number;
  trophies?: TrophyJson[];
  transferWindows: { timeRange: [start: number, end: number] }[];
  seasonGoals: { season: number; goals: number }[];
  /**
   * Each entry names its own match type, and entries may be null, so a lookup must skip those
   * before reading `matchType`.
   */
  rewardConfig: (SeasonRewardConfigJson | null)[];
}

export interface SeasonRewardClaimJson extends StaminaJson {
  reward?: GoodsJson[];
}
