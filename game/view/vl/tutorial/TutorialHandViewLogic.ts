import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import type { Point } from '#engine/math/geometry';
import { LoopViewAction } from '#game/view/vl/actions/LoopViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

const MULTI_CLICK_TWEEN_DURATION = 500;
const DEFAULT_TILT = 30;
const UPRIGHT = 0;
const SIDEWAYS = 80;
/** From the fingertip to the cuff's end, rightward and downward, at the default tilt. */
const REACH = 280;

/** Near an edge of the screen the hand turns, so that all of it stays in view. */
function tiltAt({ x, y }: Point): number {
  const { width, height } = engine.view.canvasSize;
  if (x + REACH > width / 2) return UPRIGHT;
  return y - REACH < -height / 2 ? SIDEWAYS : DEFAULT_TILT;
}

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
