import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import type { Point } from '#engine/math/geometry';
import { LoopViewAction } from '#game/view/vl/actions/LoopViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import type { TargetPlace } from './ITutorialHandTargetProvider';

const MULTI_CLICK_TWEEN_DURATION = 500;
const SLANTED = 30;
const UPRIGHT = 0;
/** From the fingertip to the hand's right side, by tilt. */
const REACH = { [SLANTED]: 300, [UPRIGHT]: 165 };
/** With less room below the fingertip, too little of the hand would show. */
const MIN_DEPTH = 180;
/** How far the fingertip rests on a button. */
const OVERLAP = 18;

interface Pose {
  readonly tilt: number;
  /** Where the fingertip rests. */
  readonly spots: readonly Point[];
}

/**
 * A wide control is a button with a word in its middle, so the hand taps on the rim of its right end. All of the
 * hand's width stays in view, and it comes from above where the screen ends too soon below.
 */
function poseAt(places: readonly TargetPlace[]): Pose {
  const { width, height } = engine.view.canvasSize;
  const rims = places.map((place) => {
    const isWide = place.width > place.height;
    const end = isWide ? (place.width - place.height) / 2 : 0;
    return { x: place.x + end, y: place.y, depth: isWide ? place.height / 2 - OVERLAP : 0 };
  });
  const tilt = rims.some(({ x }) => x + REACH[SLANTED] > width / 2) ? UPRIGHT : SLANTED;
  const isLow = rims.some(({ y, depth }) => y - depth - MIN_DEPTH < -height / 2);
  const spots = rims.map(({ x, y, depth }) => ({
    x: Math.min(x, width / 2 - REACH[tilt]),
    y: isLow ? y + depth : y - depth,
  }));
  return { tilt: isLow ? 180 - tilt : tilt, spots };
}

/** The hand that taps on what the player should tap. */
export class TutorialHandViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private loop: ViewAction | undefined;

  set rotation(degrees: number) {
    this.viewData.require('AngleContainer').angle = degrees;
  }

  playSingleClick(place: TargetPlace): void {
    this.playLoop(poseAt([place]), [playClip(this.animation)]);
  }

  /** Taps each in turn, and begins again. */
  playMultiClick(places: readonly TargetPlace[]): void {
    const pose = poseAt(places);
    const [first, ...others] = pose.spots;
    const steps = [...others, first].flatMap(({ x, y }) => [
      playClip(this.animation),
      tweenTo(this.viewData, { x, y }, MULTI_CLICK_TWEEN_DURATION, Easing.Quadratic.InOut),
    ]);
    this.playLoop(pose, steps);
  }

  private playLoop({ tilt, spots: [{ x, y }] }: Pose, steps: ViewAction[]): void {
    this.viewData.x = x;
    this.viewData.y = y;
    this.rotation = tilt;
    this.loop?.stop();
    this.loop = new LoopViewAction(steps);
    this.loop.play();
  }
}
