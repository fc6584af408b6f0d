/*
 * A goods bonus with an optional golden skin. When SlotBonusUIVO merges a type, the first entry's
 * skin stays.
 */
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';

export interface SlotBonusUIBonusVO extends GoodsBonusVO {
  goldenSkin?: GoldenSkinVO | null;
}
