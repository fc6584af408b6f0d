import type { PenaltyRewardSetVO } from './PenaltyRewardSetVO';

export interface PenaltyRoomVO {
  id: string;
  startTs: number;
  finishTs: number;
  online: number;
  /** How long a player waits for an opponent before a bot steps in. */
  queueDuration: number;
  score?: number;
  multiplier: number;
  /** Energy per unit of the multiplier. */
  entryPrice: number;
  myRank?: number | null;
  /** The least score that earns a reward. */
  qualificationBorder?: number | null;
  rewardSets: PenaltyRewardSetVO[];
}
