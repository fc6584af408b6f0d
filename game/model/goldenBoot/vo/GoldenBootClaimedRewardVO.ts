import type { GoldenBootRewardIdentifierVO } from './GoldenBootRewardIdentifierVO';
import type { GoldenBootRewardVO } from './GoldenBootRewardVO';

/** What a claim brought, and where on the track it lies. */
export interface GoldenBootClaimedRewardVO {
  identifier: GoldenBootRewardIdentifierVO;
  reward: GoldenBootRewardVO | null;
}
