/*
 * Keeps a list of goods amounts and derives the score bar's counters from it. Reads and single
 * writes go through find, so the first entry of a type is the one that counts. The experience and
 * energy counters add limits from PlayerProxy and the stamina timer, while the shield counter
 * comes wholly from the player and not from the balances.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TimerNames } from '#game/constants/timer/TimerNames';
import type { StaminaProxy } from '#game/model/game/StaminaProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import type { GoodsRewardVO } from './vo/GoodsRewardVO';
import type { ScoreCounterVO } from './vo/ScoreCounterVO';

/** The player's balances. It never clamps and never notifies: whoever changes one has the score bar refreshed. */
export class ScoreProxy extends ModelProxy {
  static readonly NAME = ProxyNames.SCORE;

  private balances: GoodsRewardVO[] = [];

  constructor() {
    super(ScoreProxy.NAME);
  }

  setData(balances: GoodsRewardVO[]): void {
    // The array is kept, not copied, so later changes write into the caller's entries.
    this.balances = balances;
  }

  resetScore(): void {
    this.balances = [];
  }

  getGoodsBalance(type: GoodsType): number {
    return this.find(type)?.value ?? 0;
  }

  setGoodsBalance(type: GoodsType, value: number): void {
    const balance = this.find(type);
    if (balance) balance.value = value;
    else this.balances.push({ type, value });
  }

  addGoods(type: GoodsType, amount: number): void {
    // A type without an entry counts as 0, so adding 5 creates an entry of 5. A negative amount
    // can take the balance below zero.
    this.setGoodsBalance(type, this.getGoodsBalance(type) + amount);
  }

  /** The experience within the level; with `levelStart`, the level's empty bar. The top level shows it all. */
  createXpCounter(levelStart = false): ScoreCounterVO {
    const { level, levelStartXp, nextLevelXp } = this.player;
    const balance = this.getGoodsBalance(GoodsType.EXPERIENCE);
    const counter = { type: GoodsType.EXPERIENCE, currentLevelValue: 0, level };
    if (nextLevelXp == null) return { ...counter, fullValue: balance, maxReached: true };
    // With a balance of 250, a level start of 200 and the next level at 300, the counter reads 50
    // of 100; with levelStart it reads 0 of 100.
    const fullValue = levelStart ? 0 : balance - levelStartXp;
    return { ...counter, fullValue, maxValue: nextLevelXp - levelStartXp, maxReached: false };
  }

  /** Turns that still wait for their answer count as paid. */
  createEnergyCounter(): ScoreCounterVO {
    const { maxStamina, temporaryDecrement } = this.facade.retrieveProxy<StaminaProxy>(TimerNames.STAMINA);
    // A stored balance of 5 with a temporaryDecrement of 2 shows 3, and the stored balance stays
    // 5.
    const fullValue = this.getGoodsBalance(GoodsType.STAMINA) - temporaryDecrement;
    return { type: GoodsType.STAMINA, fullValue, maxValue: maxStamina };
  }

  createGoldCounter(): ScoreCounterVO {
    return { type: GoodsType.GOLD, fullValue: this.getGoodsBalance(GoodsType.GOLD) };
  }

  createShieldCounter(): ScoreCounterVO {
    return { type: GoodsType.SHIELD, fullValue: this.player.shields, maxValue: this.player.maxShields };
  }

  private find(type: GoodsType): GoodsRewardVO | undefined {
    return this.balances.find((balance) => balance.type === type);
  }

  private get player(): PlayerProxy {
    return this.facade.retrieveProxy(PlayerProxy);
  }
}
