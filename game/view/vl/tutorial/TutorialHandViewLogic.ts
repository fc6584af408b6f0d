import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import type { Point } from '#engine/math/geometry';
import { LoopViewAction } from '#game/view/vl/actions/LoopViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

const MULTI_CLICK_TWEEN_DURATION = 500;
const DEFAULT_TILT = 30;
/** Right of this, the cuff of a tilted hand would leave a phone's screen. */
const UPRIGHT_FROM_X = 230;

const tiltAt = ({ x }: Point): number => (x > UPRIGHT_FROM_X ? 0 : DEFAULT_TILT);

/** The hand that taps on what the player should tap. Positions are in the space of the scene's canvas. */
export class TutorialHandViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private loop: ViewAction | undefined;

  set rotation(degrees: number) {
    this.viewData.require('AngleContainer').angle = degrees;
  }

  playSingleClick(position: Point, tilt = tiltAt(position)): void {
    this.playLoop(position, tilt, [playClip(this.animation)]);
  }

  /** Taps each in turn, and begins again. */
  playMultiClick(positions: readonly Point[], tilt = Math.min(...positions.map(tiltAt))): void {
    const [first, ...others] = positions;
    const steps = [...others, first].flatMap(({ x, y }) => [
      playClip(this.animation),
      tweenTo(this.viewData, { x, y }, MULTI_CLICK_TWEEN_DURATION, Easing.Quadratic.InOut),
    ]);
    this.playLoop(first, tilt, steps);
  }

  private playLoop({ x, y }: Point, tilt: number, steps: ViewAction[]): void {
    this.viewData.x = x;
    this.viewData.y = y;
    this.rotation = tilt;
    this.loop?.stop();
    this.loop = new LoopViewAction(steps);
    this.loop.play();
  }
}
