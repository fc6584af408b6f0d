/*
 * Types for contests, their segments and rewards, and for quick matches. A `ContestJson` holds
 * segments, which hold participants and goals by side; a `QuickMatchJson` may wrap a whole
 * contest, and a room gathers such matches. The suffixes L and R mean left and right, not own and
 * opposing.
 */
import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import type { MatchType } from '#game/constants/contest/MatchType';
import type { GoodsJson, PlaceRewardJson } from './goods';
import type { LevelUpJson } from './player';
import type { OnlineJson, TeamAvatarJson, TeamPlayerJson } from './team';

export interface ParticipantJson {
  userId?: string | null;
  emoji?: number;
  multiplierScore?: { multiplier: number; score: number }[];
  goalPoints: number;
  totalPoints: number;
}

export interface GoalJson {
  id: string | number;
  minute: number;
  striker: string;
  assist?: string | null;
  distance: number;
  timestamp: number;
}

export interface GoalPointsJson {
  current: number;
  max: number;
}

/**
 * Each side's lists are optional on their own, so one side may be absent while the other is
 * filled.
 */
export interface SegmentJson {
  type: ContestSegmentType;
  timeRange: [start: number, end: number];
  participantsL?: ParticipantJson[];
  participantsR?: ParticipantJson[];
  goalsL?: GoalJson[];
  goalsR?: GoalJson[];
  goalPointsL?: GoalPointsJson;
  goalPointsR?: GoalPointsJson;
  closed: boolean;
}

export interface ContestJson {
  matchId: string;
  matchType: MatchType;
  result?: ContestResultType;
  matchStart: number;
  /** The id of the opposing team. */
  team: string;
  /**
   * Needed to read the sides: when true, the own goals of a segment are in `goalsL`; when false,
   * in `goalsR`.
   */
  isMyTeamLeft: boolean;
  segments?: SegmentJson[];
  finished: boolean;
  hasReward: boolean;
  startBonusAvailable: boolean;
  penaltyDistance?: number;
  liveBonus?: GoodsJson[];
}

/**
 * The time comes without the `stamina` that `StaminaJson` demands, so this type does not extend
 * it.
 */
export interface ContestRewardJson {
  matchReward: GoodsJson[];
  goalReward: GoodsJson[];
  assistReward: GoodsJson[];
  timeToStaminaUpdate: number;
  myPlace?: number;
  levelUp?: LevelUpJson | null;
}

/**
 * Both fields may be missing, and `quickMatchInfo` may also be null, so test for both.
 */
export interface EnterSegmentJson {
  opponent?: string;
  quickMatchInfo?: QuickMatchJson | null;
}

export interface StartBonusCheckJson {
  reward?: GoodsJson[];
}

export interface StartBonusClaimJson {
  reward?: GoodsJson[];
  timeToStaminaUpdate: number;
}

export interface QuickMatchJson {
  matchId: string;
  contestInfo?: ContestJson | null;
  players: TeamPlayerJson[];
  playersOnline?: OnlineJson[];
  teamAvatarL?: TeamAvatarJson;
  teamAvatarR?: TeamAvatarJson;
  teamL: string;
  teamR: string;
  startTs: number;
  finishTs: number;
}

/**
 * `currentMatch` may be null or absent, while `finishedMatches` is a required list that may be
 * empty.
 */
export interface QuickMatchRoomJson {
  currentMatch?: QuickMatchJson | null;
  finishedMatches: QuickMatchJson[];
  rewardBonus: GoodsJson[];
  rewardSetConfig: {
    goalsRange?: [lowest: number, highest: number];
    isDefault?: boolean;
    rewards: PlaceRewardJson[];
  }[];
  goalsQualificationBorder: number;
  rewardMultiplier: { result: ContestResultType; value: number }[];
}
