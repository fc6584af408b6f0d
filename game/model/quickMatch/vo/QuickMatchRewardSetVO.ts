import type { QuickMatchRewardVO } from './QuickMatchRewardVO';

/** The rewards of a team whose goals lie in a range. */
export interface QuickMatchRewardSetVO {
  goalsRange?: [lowest: number, highest: number];
  /** The set for when no range fits. */
  isDefault?: boolean;
  rewards: QuickMatchRewardVO[];
}
