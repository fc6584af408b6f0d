import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { goodsTotal } from '#game/model/score/goodsTotal';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/** The level-ups that have been applied, while their window waits for a quiet moment. */
export class LevelProxy extends ModelProxy {
  static readonly NAME = ProxyNames.LEVEL;

  /** The rewards of each. */
  private levelUps: (readonly GoodsRewardVO[])[] = [];
  /** How many of them the open window shows. */
  private shownCount = 0;

  constructor() {
    super(LevelProxy.NAME);
  }

  get levelUpOccurred(): boolean {
    return this.levelUps.length > 0;
  }

  /** Whatever has not been paid yet. */
  get levelUpReward(): readonly GoodsRewardVO[] {
    return this.levelUps.flat();
  }

  /** What the open window pays. */
  get shownReward(): readonly GoodsRewardVO[] {
    return this.levelUps.slice(0, this.shownCount).flat();
  }

  /** A balance as the server tells it, less what the window is still to add to it. The energy counts at once. */
  withoutReward({ type, value }: GoodsRewardVO): GoodsRewardVO {
    return { type, value: type === GoodsType.STAMINA ? value : value - goodsTotal(this.levelUpReward, type) };
  }

  addLevelUp(rewards: readonly GoodsRewardVO[]): void {
    this.levelUps.push(rewards);
  }

  /** One turn can bring two level-ups, which share a window. One that comes while it is open gets the next. */
  showLevelUps(): void {
    this.shownCount = this.levelUps.length;
  }

  clearShownLevelUps(): void {
    this.levelUps.splice(0, this.shownCount);
    this.shownCount = 0;
  }

  clearLevelUp(): void {
    this.levelUps = [];
    this.shownCount = 0;
  }

  override onReload(): void {
    this.clearLevelUp();
  }
}
