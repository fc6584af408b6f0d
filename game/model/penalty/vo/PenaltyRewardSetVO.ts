import type { PenaltyRewardVO } from './PenaltyRewardVO';

/** The rewards of a room whose total points lie in a range. */
export interface PenaltyRewardSetVO {
  range?: [lowest: number, highest: number];
  /** The set for when no range fits. */
  isDefault?: boolean;
  rewards: PenaltyRewardVO[];
}
