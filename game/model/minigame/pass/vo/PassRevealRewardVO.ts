import type { PassOptionRewardVO } from './PassOptionRewardVO';

export interface PassRevealRewardVO {
  selectedTarget: number;
  /** By target. One without an entry held nothing. */
  rewards: readonly (PassOptionRewardVO | undefined)[];
}
