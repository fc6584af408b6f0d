import type { SegmentDataVO } from '#game/model/contest/vo/SegmentDataVO';

export interface GoRequestVO extends SegmentDataVO {
  multiplier: number;
  /** The opponents nearest to the player on the pitch. */
  playersNearby: string[] | null;
}
