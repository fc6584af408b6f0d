/*
 * One reward button of the track. Whether it was claimed, whether the premium side is open and
 * whether the milestone is still ahead are separate flags.
 */
import type { GoldenBootRewardIdentifierVO } from './GoldenBootRewardIdentifierVO';
import type { GoldenBootRewardViewVO } from './GoldenBootRewardViewVO';
import type { GoldenSkinVO } from './GoldenSkinVO';

export interface GoldenBootRewardButtonVO {
  identifier: GoldenBootRewardIdentifierVO;
  claimed: boolean;
  isPremiumUnlocked: boolean;
  /** Its milestone has not been reached. */
  locked: boolean;
  meta: GoldenSkinVO;
  reward: GoldenBootRewardViewVO;
}
