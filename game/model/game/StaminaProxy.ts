import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TimerNames } from '#game/constants/timer/TimerNames';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TimerProxy } from '#game/model/timer/TimerProxy';
import { GoProcessProxy } from './GoProcessProxy';
import type { StaminaVO } from './vo/StaminaVO';

/** In milliseconds: a tick and a slow answer. */
const LAG = 5000;

/** How energy refills, and the countdown to the next refill. The balance itself is with the other goods. */
export class StaminaProxy extends TimerProxy {
  static readonly NAME = TimerNames.STAMINA;

  private data: StaminaVO = { maxStamina: 0, nextStamina: 0, staminaRegenerationTime: 0, staminaTimer: 0 };
  private decrement = 0;

  constructor() {
    super(StaminaProxy.NAME, TimerProxy.PERIOD_SECOND, StaminaNotifications.TIMER_UPDATED, [MediatorNames.LOBBY_SCENE]);
  }

  get maxStamina(): number {
    return this.data.maxStamina;
  }

  /** The energy that the next refill adds. */
  get regenerationValue(): number {
    return this.data.nextStamina;
  }

  override get timeDefaultValue(): number {
    return this.data.staminaRegenerationTime ?? 0;
  }

  get staminaRequiredForGo(): number {
    return this.facade.retrieveProxy(GoProcessProxy).selectedMultiplier;
  }

  get hasEnoughStaminaForGo(): boolean {
    return this.getStamina() >= this.staminaRequiredForGo;
  }

  /** What displays take off the balance while a spending or a credit is on its way. */
  get temporaryDecrement(): number {
    return this.decrement;
  }

  /** The server's refill falls about now; the countdown may be a little behind it. */
  get isRefillDue(): boolean {
    return this.remainingTime > 0 && this.remainingTime <= LAG;
  }

  getStamina(): number {
    return this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.STAMINA);
  }

  setData(data: StaminaVO): void {
    this.data = data;
    this.updateTimer();
  }

  setTimeToUpdate(milliseconds: number): void {
    this.remainingTime = milliseconds;
  }

  setTemporaryDecrement(amount: number): void {
    this.decrement = amount;
  }

  /** The displays do not change: they have shown it as paid since the tap. */
  payTemporaryDecrement(): void {
    this.facade.retrieveProxy(ScoreProxy).addGoods(GoodsType.STAMINA, -this.decrement);
    this.decrement = 0;
  }

  clearTemporaryDecrement(): void {
    this.decrement = 0;
  }

  override onReload(): void {
    this.clearTemporaryDecrement();
  }

  protected override get timerValue(): number {
    return this.data.staminaTimer ?? 0;
  }
  protected override set timerValue(value: number) {
    this.data.staminaTimer = value;
  }

  protected override isTimerRequired(): boolean {
    return this.getStamina() < this.maxStamina;
  }
}
