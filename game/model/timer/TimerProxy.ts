import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { TimeUtils } from '#game/utils/TimeUtils';

/**
 * Sends its notification once a period while one of its scenes is current. As it is, it ticks for ever;
 * a subclass that keeps a `timerValue` counts that down and stops after sending 0.
 */
export class TimerProxy extends ModelProxy {
  static readonly PERIOD_SECOND = 1000;
  static readonly PERIOD_MINUTE = 60_000;

  private active = false;
  private timer: Timer | undefined;
  /** The moment up to which the remaining time has been counted down. */
  private countedTo = 0;

  constructor(
    name: string,
    private readonly timerPeriod: number,
    private readonly updateNotification: string,
    private readonly activeScenes: readonly string[],
    /** Ticks on whole multiples of the period in wall-clock time. */
    private readonly alignWithPeriod = false,
  ) {
    super(name);
  }

  get timerActive(): boolean {
    return this.active;
  }
  set timerActive(value: boolean) {
    if (!this.active) this.catchUp();
    this.active = value;
    this.updateTimer();
  }

  get remainingTime(): number {
    return this.timerValue;
  }
  set remainingTime(value: number) {
    this.timerValue = value;
    this.updateTimer();
  }

  setCurrentScene(sceneName: string): void {
    this.timerActive = this.activeScenes.includes(sceneName);
  }

  updateTimer(): void {
    this.timer?.cancel();
    this.countedTo = engine.clock.now();
    if (!this.active) return;
    const required = this.isTimerRequired();
    if (required && this.timerValue === 0) this.timerValue = this.timeDefaultValue;
    if (!required && this.timerValue > 0) this.timerValue = 0;
    if (this.timerValue === 0) return;
    if (this.alignWithPeriod) this.align();
    else this.repeat();
  }

  override onRemove(): void {
    this.timer?.cancel();
  }

  protected get timerValue(): number {
    return this.active ? Number.POSITIVE_INFINITY : -1;
  }
  protected set timerValue(_value: number) {}

  /** Where to start from when the timer is required but has run out. */
  protected get timeDefaultValue(): number {
    return 0;
  }

  protected isTimerRequired(): boolean {
    return true;
  }

  /** A remaining time runs on in other scenes. If it has run out there, the next tick says so. */
  private catchUp(): void {
    const idle = engine.clock.now() - this.countedTo;
    if (this.timerValue > 0) this.timerValue = Math.max(this.timerValue - idle, 1);
  }

  private align(): void {
    const delay = this.timerPeriod - (TimeUtils.currentTime() % this.timerPeriod);
    this.timer = engine.clock.after(delay, () => {
      // Armed before the tick goes out, so a receiver that restarts or stops the timer has the last word.
      this.countedTo += delay;
      this.repeat();
      this.tick(delay);
    });
  }

  /** A browser calls a page that is out of sight only now and then. The periods between count all the same. */
  private repeat(): void {
    this.timer = engine.clock.every(this.timerPeriod, () => {
      const elapsed = Math.round((engine.clock.now() - this.countedTo) / this.timerPeriod) * this.timerPeriod;
      this.countedTo += elapsed;
      this.tick(elapsed);
    });
  }

  private tick(elapsed: number): void {
    const left = Math.max(this.timerValue - elapsed, 0);
    this.timerValue = left;
    if (left === 0) this.timer?.cancel();
    this.sendNotification(this.updateNotification, this.timerValue);
  }
}
