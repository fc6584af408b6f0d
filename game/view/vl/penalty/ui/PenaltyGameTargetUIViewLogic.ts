/*
 * Runs the striker's choice of aim: a marker wanders through random points of the goal until a
 * touch ends. The corners set by setGateZone are the frame from which the points are worked out.
 * Paths follow one another until the marker is interrupted, and a selection raises an event after
 * which getTargetWorld gives the place. As in the crosshair game, the action field tells whether a
 * run is under way.
 */
import { Animation } from '#engine/animation/Animation';
import { NodeEventType } from '#engine/core/events';
import type { Point } from '#engine/math/geometry';
import { lerp } from '#engine/math/scalar';
import type { Vec3 } from '#engine/math/Vec3';
import { Event } from '#game/utils/Event';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { AbstractPenaltyGameFadingViewLogic } from './AbstractPenaltyGameFadingViewLogic';

/**
 * Columns are counted by the lines between segments, so five segments give the positions 0 to 5.
 */
const GATES_HORIZONTAL_SEGMENTS = 5;
const GATES_VERTICAL_SEGMENTS = 3;
const TARGET_PATH_DURATION_PER_SEGMENT = 350;

/** The columns of one sweep, there and back. */
const SWEEP = [1, 2, 3, 4, 5, 4, 3, 2, 1, 0];

/** The marker that zigzags over the goal until the striker's tap stops it. */
export class PenaltyGameTargetUIViewLogic extends AbstractPenaltyGameFadingViewLogic {
  static readonly TARGET_SELECTED = 'targetSelected';

  private readonly marker = this.viewData.require('Target');
  private corners: readonly Point[] = [];
  private path: ViewAction | undefined;

  /** In points of the screen. */
  setGateZone(leftTop: Point, leftBottom: Point, rightTop: Point, rightBottom: Point): void {
    this.corners = [leftTop, leftBottom, rightTop, rightBottom];
  }

  /**
   * Needs setGateZone first: with no corners, randomPointIn would read coordinates of undefined.
   */
  startTargetSelection(): void {
    const column = RandomUtils.getRandomNumber(0, GATES_HORIZONTAL_SEGMENTS);
    this.interrupt();
    this.marker.position = this.randomPointIn(column);
    this.marker.requireComponent(Animation).play('TargetIdle');
    this.wanderFrom(column);
  }

  interrupt(): void {
    this.path?.stop();
    this.path = undefined;
  }

  getTargetWorld(): Vec3 {
    return this.marker.worldPosition;
  }

  protected override registerListeners(): void {
    this.viewData.on(NodeEventType.TOUCH_END, this.select, this);
  }

  private select(): void {
    // Without a running path there is nothing to choose, so later touches raise no second event.
    if (!this.path) return;
    this.interrupt();
    this.dispatchEvent(new Event(PenaltyGameTargetUIViewLogic.TARGET_SELECTED));
  }

  private wanderFrom(column: number): void {
    // The entry at index c is the column that follows c on the way right, so the cut list starts
    // next to the marker. From column 3 it is 4, 5, 4, 3, 2, 1, 0: seven points, taking 7 * 350 =
    // 2450 ms. Only the column is planned; the height of each point is drawn at random.
    const points = SWEEP.slice(column).map((next) => this.randomPointIn(next));
    // Given arrays, the tween leads the marker through all the points in turn instead of straight
    // to one end.
    const to = { x: points.map(({ x }) => x), y: points.map(({ y }) => y) };
    this.path = tweenTo(this.marker, to, points.length * TARGET_PATH_DURATION_PER_SEGMENT);
    // Every list ends in column 0, so the next sweep starts there and covers all ten entries.
    this.path.play(() => this.wanderFrom(0));
  }

  private randomPointIn(column: number): Vec3 {
    const [leftTop, leftBottom, rightTop, rightBottom] = this.corners;
    // The share of the goal's width: column 2 gives 2 / 5 = 0.4.
    const across = column / GATES_HORIZONTAL_SEGMENTS;
    const up = RandomUtils.getRandomNumber(0, GATES_VERTICAL_SEGMENTS) / GATES_VERTICAL_SEGMENTS;
    return this.viewData.toLocal({
      x: lerp(lerp(leftTop.x, rightTop.x, across), lerp(leftBottom.x, rightBottom.x, across), up),
      y: lerp(lerp(leftBottom.y, leftTop.y, up), lerp(rightBottom.y, rightTop.y, up), across),
    });
  }
}
