import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoActionVO } from '#game/model/game/vo/GoActionVO';
import { goodsValue } from '#game/model/score/goodsValue';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { GateShotInfoVO } from './gateShot/vo/GateShotInfoVO';

/** One minigame: what it was opened with and, from the server's answer on, what it has brought. */
export class Minigame {
  success = false;
  reward: readonly GoodsRewardVO[] = [];
  /** Played afterwards. */
  earnedShot: GateShotInfoVO | null | undefined;

  constructor(readonly action: GoActionVO | null) {}

  get goalPoints(): number {
    return goodsValue(this.reward, GoodsType.GOAL_POINTS);
  }
}
