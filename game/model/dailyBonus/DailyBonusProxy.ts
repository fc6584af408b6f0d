import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { DailyBonusDayVO } from './vo/DailyBonusDayVO';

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

  private timer: Timer | undefined;

  constructor() {
    super(DailyBonusProxy.NAME);
  }

  startTimer(): void {
    this.stopTimer();
    const timeLeft = Math.max((this.nextRewardTime ?? 0) - engine.clock.date(), 0);
    this.timer = engine.clock.after(timeLeft, () => this.sendNotification(DailyBonusNotifications.CHECK_TIME));
  }

  stopTimer(): void {
    this.timer?.cancel();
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
}
