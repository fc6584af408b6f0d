import { facade } from '#engine/framework/Facade';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/** The open window's rewards as the player sees them: one total a kind, and no skill points before skills are unlocked. */
export function shownRewards(): GoodsRewardVO[] {
  const totals = new Map<GoodsType, number>();
  for (const { type, value } of facade.retrieveProxy(LevelProxy).shownReward) {
    totals.set(type, (totals.get(type) ?? 0) + value);
  }
  if (!facade.retrieveProxy(FeatureProxy).isFeatureAvailable(FeatureType.SKILL_POINTS_UI)) {
    totals.delete(GoodsType.SKILL_POINT);
  }
  return [...totals].map(([type, value]) => ({ type, value }));
}
