import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/** A level-up that has been applied, while its window waits for a quiet moment. */
export class LevelProxy extends ModelProxy {
  static readonly NAME = ProxyNames.LEVEL;

  private rewards: readonly GoodsRewardVO[] | null = null;

  constructor() {
    super(LevelProxy.NAME);
  }

  get levelUpOccurred(): boolean {
    return this.rewards !== null;
  }

  get levelUpReward(): readonly GoodsRewardVO[] | null {
    return this.rewards;
  }

  /** One turn can bring two level-ups before the window shows; the window then pays both. */
  addLevelUp(rewards: readonly GoodsRewardVO[]): void {
    this.rewards = [...(this.rewards ?? []), ...rewards];
  }

  clearLevelUp(): void {
    this.rewards = null;
  }
}
