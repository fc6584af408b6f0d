/*
 * Shapes the penalty mode: the room, the start data of one game, the ranking, and the answers to
 * finishing a game and collecting its reward. The room's reward sets and the ranking's total
 * points belong together, as the total picks the set.
 */
import type { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import type { GoodsJson, PlaceRewardJson, StaminaJson } from './goods';
import type { PlayerStandingJson } from './leaderboard';
import type { LevelUpJson } from './player';

export interface PenaltyGameJson {
  isHost: boolean;
  mode: PenaltyGameMode;
  goalkeeperReactionTime: number;
  opponentId: string;
  opponentName: string;
  opponentUrl?: string;
  opponentSkin?: number;
  opponentPremium?: number;
  opponentColors: number[];
  opponentUniform: number;
  roundCount: number;
  singleplayer: boolean;
  timestamp: number;
}

export interface PenaltyRoomJson {
  id: string;
  startTs: number;
  finishTs: number;
  online: number;
  queueDuration: number;
  score?: number;
  multiplier: number;
  entryPrice: number;
  myRank?: number | null;
  qualificationBorder?: number | null;
  /**
   * PenaltyGameProxy takes the first set whose range holds the total points, then the one marked
   * `isDefault`.
   */
  rewardSets: { range?: [lowest: number, highest: number]; isDefault?: boolean; rewards: PlaceRewardJson[] }[];
}

export interface PenaltyStandingJson extends PlayerStandingJson {
  country?: string;
}

export interface PenaltyLeaderboardJson {
  /**
   * Entries may be null and are filtered out before the lines are shown.
   */
  standings?: (PenaltyStandingJson | null)[];
  size: number;
  myRank?: number | null;
  totalPoints: number;
}

export interface PenaltyFinishJson extends StaminaJson {
  /**
   * Can be a number, so comparing it with `true` would miss that form.
   */
  result: boolean | number;
  rewards: GoodsJson[];
  levelUp?: LevelUpJson | null;
  myRank?: number;
}

export interface PenaltyCollectJson {
  reward: GoodsJson[];
  timeToStaminaUpdate: number;
  myPlace?: number;
  levelUp?: LevelUpJson | null;
}
