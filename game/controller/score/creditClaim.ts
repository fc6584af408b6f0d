import { facade } from '#engine/framework/Facade';
import { GoodsType } from '#game/constants/score/GoodsType';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import { goodsValue } from '#game/model/score/goodsValue';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

interface Claim {
  readonly timeToStaminaUpdate: number;
  readonly levelUp?: LevelUpResponseVO | null;
}

/** Books the rewards of a claim, whose answer carries no balance. The counters follow when the icons land. */
export function creditClaim(rewards: readonly GoodsRewardVO[], { timeToStaminaUpdate, levelUp }: Claim): void {
  const score = facade.retrieveProxy(ScoreProxy);
  facade.retrieveProxy(StaminaProxy).setTimeToUpdate(timeToStaminaUpdate);
  for (const { type, value } of rewards) {
    if (type === GoodsType.GOLDEN_BOOT) facade.retrieveProxy(GoldenBootProxy).bootsIncrement += value;
    score.addGoods(type, value);
  }
  // The level-up leaves its energy to the answer that brings it.
  if (levelUp) score.addGoods(GoodsType.STAMINA, goodsValue(levelUp.rewards, GoodsType.STAMINA));
}
