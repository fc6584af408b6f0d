/*
 * Holds the symbols and rewards of one turn and derives from them what the display needs.
 * Everything is read from a single stored result, so `setGoResult` must come first; until then,
 * and after `clear`, the symbols and the reward are undefined.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { goodsValue } from '#game/model/score/goodsValue';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { GoResponseVO } from './vo/GoResponseVO';

/** The server's answer to the last turn. */
export class GoResultProxy extends ModelProxy {
  static readonly NAME = ProxyNames.GO_RESULT;

  private result: Pick<GoResponseVO, 'symbols' | 'rewards'> | undefined;

  constructor() {
    super(GoResultProxy.NAME);
  }

  get symbols(): string | undefined {
    return this.result?.symbols;
  }

  /** The first two cards match, so the last one is turned with suspense. */
  get hasAnticipation(): boolean {
    const { symbols } = this;
    // Compares the first two letters only: `AAB` and `AAA` both give true, `ABA` gives false.
    return symbols !== undefined && symbols[0] === symbols[1];
  }

  get reward(): readonly GoodsRewardVO[] | undefined {
    // The answer may hold null for no rewards; readers get undefined in both cases.
    return this.result?.rewards ?? undefined;
  }

  get experienceReward(): number {
    return goodsValue(this.reward, GoodsType.EXPERIENCE);
  }

  get shieldReward(): number {
    return goodsValue(this.reward, GoodsType.SHIELD);
  }

  setGoResult(result: Pick<GoResponseVO, 'symbols' | 'rewards'>): void {
    this.result = result;
  }

  clear(): void {
    this.result = undefined;
  }
}
