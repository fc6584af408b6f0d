/** The tweens that move keeper and ball from their clips to the very spot of a shot. */

import type { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { lerp } from '#engine/math/scalar';
import { SimultaneousViewAction } from '#game/view/vl/actions/SimultaneousViewAction';
import { SkeletonAnimationAcceleratingViewAction } from '#game/view/vl/actions/SkeletonAnimationAcceleratingViewAction';
import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce } from '#game/view/vl/actions/viewSteps';
import type { ZonePick } from './PenaltyGameGateZonesUtils';
import { PenaltyGameGateZonesUtils } from './PenaltyGameGateZonesUtils';

const SLOW_ANIMATION_START_SPEED = 0.1;
const NORMAL_ANIMATION_SPEED = 1;
const TIME_SPEED_UP_DURATION = 166;

/** Plays a clip that starts in slow motion and gathers speed. */
export const slowedClip = (animation: SkeletalAnimation, clip: string | undefined): ViewAction =>
  new SkeletonAnimationAcceleratingViewAction(
    animation,
    () => clip,
    SLOW_ANIMATION_START_SPEED,
    NORMAL_ANIMATION_SPEED,
    TIME_SPEED_UP_DURATION,
  );

/** After how many milliseconds a slowed clip has reached that second. */
export function playingTime(clipSeconds: number): number {
  const slow = Math.min(TIME_SPEED_UP_DURATION, 1000 * clipSeconds);
  const gain = (NORMAL_ANIMATION_SPEED - SLOW_ANIMATION_START_SPEED) / TIME_SPEED_UP_DURATION;
  return 1000 * clipSeconds + slow - (SLOW_ANIMATION_START_SPEED * slow + (gain * slow ** 2) / 2);
}

/**
 * Keeps a coordinate until the first clip time, and then takes it evenly to one value for each later time.
 * It is one tween: a chain would lose part of a frame at each link, and fall behind the clips on a slow phone.
 */
function track(node: Node, axis: 'x' | 'y', clipTimes: readonly number[], values: readonly number[]): ViewAction {
  const times = clipTimes.slice(0, values.length + 1).map(playingTime);
  const duration = times[times.length - 1];
  return new TweenViewAction(() => {
    const places = [node[axis], ...values];
    const move = (progress: number) => {
      const now = Math.max(progress * duration, times[0]);
      const next = Math.max(
        1,
        times.findIndex((time) => time >= now),
      );
      node[axis] = lerp(places[next - 1], places[next], (now - times[next - 1]) / (times[next] - times[next - 1]));
    };
    return new TweenViewActionVO({}, {}, duration, undefined, undefined, undefined, undefined, move);
  });
}

export function createGoalkeeperCorrectionAction(
  keeper: Node,
  { zone, inverted, xRatio, yRatio }: ZonePick,
): ViewAction {
  const { goalkeeperTime: times, goalkeeperDeltaX, goalkeeperDeltaY: deltaY, goalkeeperReturnY } = zone;
  const tracks = new SimultaneousViewAction();
  if (times && goalkeeperDeltaX) {
    const [start, ...ends] = goalkeeperDeltaX;
    const places = ends.map((end) => (inverted ? -1 : 1) * lerp(start, end, xRatio));
    tracks.addAction(track(keeper, 'x', times, places));
  }
  if (times && deltaY && goalkeeperReturnY) tracks.addAction(track(keeper, 'y', times, [lerp(...deltaY, yRatio), 0]));
  return tracks;
}

/** @param drift by how much something else will have moved the ball when it is met */
export function createBallCorrectionAction(ball: Node, pick: ZonePick, drift: Point): ViewAction {
  const { ballTime, ballWindow, ballReturnX, ballReturnY } = pick.zone;
  const [from, to] = ballWindow;
  const x = (pick.inverted ? -1 : 1) * lerp(from.x, to.x, pick.xRatio) - drift.x;
  const y = lerp(from.y, to.y, pick.yRatio) - drift.y;
  return atOnce(
    track(ball, 'x', ballTime, ballReturnX ? [x, 0] : [x]),
    track(ball, 'y', ballTime, ballReturnY ? [y, 0] : [y]),
  );
}

/** @param across from 0 for a shot at the post of smaller x to 1 for one at the other */
export function createBallMissCorrection(ball: Node, across: number): ViewAction {
  const { ballTime, ballDeltaX } = PenaltyGameGateZonesUtils.getMissAnimation();
  return track(ball, 'x', ballTime, [lerp(...ballDeltaX, across)]);
}
