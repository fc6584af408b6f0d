import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';

export interface Ball3DVO {
  /** None unless the player owns the golden ball. */
  skin: GoldenSkinVO | null;
}
