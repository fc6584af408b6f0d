import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { DailyBonusCollectResposeVO } from './vo/DailyBonusCollectResposeVO';
import type { DailyBonusDayVO } from './vo/DailyBonusDayVO';
import type { DailyBonusReshootPriceVO } from './vo/DailyBonusReshootPriceVO';

const MIN_CHECK_INTERVAL = 60_000;

/** The days of the daily bonus, the game in progress, and the wait for the next reward. */
export class DailyBonusProxy extends ModelProxy {
  static readonly NAME = ProxyNames.DAILY_BONUS;

  bonusPeriod: DailyBonusDayVO[] | undefined;
  /** Index into the period of the day being played. */
  currentDayId = 0;
  /** Index of the target that was picked. */
  selectedId: number | null = null;
  /** In gold; null when no further shot is offered. */
  reshootCost: number | null = null;
  nextRewardTime: number | undefined;
  /** Set from a check until it ends without a game, or until that game's reward is collected. */
  checkInProgress = false;

  private lastCheckAt = Number.NEGATIVE_INFINITY;
  private timer: Timer | undefined;

  constructor() {
    super(DailyBonusProxy.NAME);
  }

  beginCheck(): void {
    this.checkInProgress = true;
    this.lastCheckAt = engine.clock.now();
  }

  /** A time that is past already, by a fast clock for instance, must not make the checks race. */
  startTimer(): void {
    this.stopTimer();
    if (!this.nextRewardTime) return;
    const untilDue = this.nextRewardTime - TimeUtils.currentTime();
    const untilAllowed = this.lastCheckAt + MIN_CHECK_INTERVAL - engine.clock.now();
    const delay = Math.max(untilDue, untilAllowed, 0);
    this.timer = engine.clock.after(delay, () => this.sendNotification(DailyBonusNotifications.CHECK_TIME));
  }

  stopTimer(): void {
    this.timer?.cancel();
  }

  /** Takes over what the answer to a shot says about the day being played and the next one. */
  applyCollect({ reward, reshootCost, nextRewardTs }: Partial<DailyBonusCollectResposeVO>): void {
    const day = this.bonusPeriod?.[this.currentDayId];
    if (day) day.reward = reward ?? null;
    this.collect(this.currentDayId);
    this.reshootCost = reshootCost ?? null;
    this.checkInProgress = false;
    this.nextRewardTime = nextRewardTs;
    this.startTimer();
  }

  createReshootPrice(): DailyBonusReshootPriceVO {
    const cost = this.reshootCost;
    const gold = this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOLD);
    return { cost, available: cost !== null && gold >= cost };
  }

  collect(dayId: number): void {
    const day = this.bonusPeriod?.[dayId];
    if (!day) return;
    day.collected = true;
    day.available = false;
  }

  cleanUp(): void {
    this.stopTimer();
    this.checkInProgress = false;
    this.nextRewardTime = undefined;
  }

  override onReload(): void {
    this.cleanUp();
  }
}
