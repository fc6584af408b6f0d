/*
 * One step of the track as shown, with the milestone after it and up to two reward buttons.
 */
import type { GoldenBootRewardButtonVO } from './GoldenBootRewardButtonVO';

export interface GoldenBootStepViewVO {
  milestone: number;
  /** The last step has none. */
  nextMilestone?: number;
  currentValue: number;
  freeReward?: GoldenBootRewardButtonVO;
  premiumReward?: GoldenBootRewardButtonVO;
}
