/*
 * One milestone of the track; either of its two rewards may be null.
 */
import type { GoldenBootRewardVO } from './GoldenBootRewardVO';

export interface GoldenBootStepVO {
  /** In golden boots. */
  milestone: number;
  freeReward: GoldenBootRewardVO | null;
  premiumReward: GoldenBootRewardVO | null;
}
