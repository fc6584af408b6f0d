/*
 * Runs the striker's timing game: a crosshair swings from side to side, and its distance from a
 * randomly placed zone decides the shot. startGame places both and starts the swing, a touch stops
 * it and raises an event, and the listener then reads getProgress. The sweep field doubles as the
 * sign that a game is running.
 */
import { Easing } from '@tweenjs/tween.js';
import { NodeEventType } from '#engine/core/events';
import { ShootState } from '#game/constants/penalty/ShootState';
import { Event } from '#game/utils/Event';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { AbstractPenaltyGameFadingViewLogic } from './AbstractPenaltyGameFadingViewLogic';

const MOVEMENT_TIME = 800;
const BORDER = 380;

/** The crosshair that sweeps over the hit zone until the striker's touch stops it. */
export class PenaltyGameSliderUIViewLogic extends AbstractPenaltyGameFadingViewLogic {
  static readonly SHOOT_STATE = ShootState;
  static readonly SHOOT_CLICKED = 'shootClicked';

  private readonly crosshair = this.viewData.require('Slider/Crosshair');
  private readonly zone = this.viewData.require('Slider/TargetZone');
  private sweep: ViewAction | undefined;

  startGame(): void {
    // A swing still running would go on moving the crosshair after it has been put back to the
    // left end.
    this.interrupt();
    this.reinitSliderProgress();
    this.sweepTo(BORDER);
  }

  reinitSliderProgress(): void {
    // Keeps the whole zone within the crosshair's path: a zone 200 wide gets a leeway of 280, so
    // its edge reaches 380 at most.
    const leeway = BORDER - this.zone.width / 2;
    this.zone.x = RandomUtils.getRandomFloat(-leeway, leeway);
    this.crosshair.x = -BORDER;
  }

  interrupt(): void {
    this.sweep?.stop();
    this.sweep = undefined;
  }

  getProgress(): ShootState {
    const isOver = (part: string) => Math.abs(this.crosshair.x - this.zone.x) <= this.zone.require(part).width / 2;
    // Green is tested first because it gives the better result where the two parts overlap. With a
    // green part 60 wide, a distance of up to 30 is an EXTRA_HIT.
    if (isOver('Green')) return ShootState.EXTRA_HIT;
    return isOver('Blue') ? ShootState.HIT : ShootState.MISS;
  }

  protected override registerListeners(): void {
    this.viewData.on(NodeEventType.TOUCH_START, this.shoot, this);
  }

  private shoot(): void {
    // Ignores touches before the start and after the first shot.
    if (!this.sweep) return;
    this.interrupt();
    this.dispatchEvent(new Event(PenaltyGameSliderUIViewLogic.SHOOT_CLICKED));
  }

  private sweepTo(x: number): void {
    this.sweep = tweenTo(this.crosshair, { x }, MOVEMENT_TIME, Easing.Quadratic.InOut);
    // Each finished swing starts the next one towards the opposite end, until interrupt stops the
    // chain.
    this.sweep.play(() => this.sweepTo(-x));
  }
}
