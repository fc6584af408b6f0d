import type { Node } from '#engine/core/Node';
import type { Point, Size } from '#engine/math/geometry';
import { lerp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import { RandomUtils } from '#game/utils/RandomUtils';
import { Tweenable3dNodeViewLogic } from '#game/view/vl/core/Tweenable3dNodeViewLogic';

const ZONE_OFFSET = Math.PI / 10;
const MOST_TRAJECTORY_POINTS = 20;
/** So that a sector that is turned right down to the ground holds a ball along the ground. */
const ROUNDING = 1e-9;

/**
 * A sector about the middle of the goal line that the keeper covers. It narrows as it turns toward a post.
 * Angles are radians from +x, and a progress runs from 0 there to 1 at -x.
 */
export class PenaltyGameGoalkeeperZoneViewLogic extends Tweenable3dNodeViewLogic {
  constructor(
    node: Node,
    private readonly centerWidth: number,
    private readonly cornerWidth: number,
  ) {
    super(node);
  }

  setProgress(progress: number): void {
    this.material?.setProperty('cropAngleRange', new Vec3(...this.getAngleRange(progress)));
  }

  getAngleRange(progress: number): [least: number, greatest: number] {
    const width = lerp(this.cornerWidth, this.centerWidth, 2 * Math.min(progress, 1 - progress));
    const center = lerp(ZONE_OFFSET, Math.PI - ZONE_OFFSET, progress);
    return [center - width / 2, center + width / 2];
  }

  isInZone({ x, y }: Point, progress: number, radius = Number.POSITIVE_INFINITY): boolean {
    const [least, greatest] = this.getAngleRange(progress);
    const distance = Math.hypot(x, y);
    const angle = Math.acos(x / distance);
    return distance <= radius && angle >= least - ROUNDING && angle <= greatest + ROUNDING;
  }

  /** Points along one ray of the sector, as far as they lie within a goal of that size. */
  getZoneTrajectory(progress: number, step: number, { width, height }: Size): Vec3[] {
    const angle = RandomUtils.getRandomFloat(...this.getAngleRange(progress));
    const direction = new Vec3(Math.cos(angle), Math.sin(angle));
    const points = Array.from({ length: MOST_TRAJECTORY_POINTS }, (_, index) => direction.scale((index + 1) * step));
    return points.filter(({ x, y }) => y < height && Math.abs(x) < width / 2);
  }
}
