import type { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import type { Point, Size } from '#engine/math/geometry';
import { clamp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { MathUtils } from '#game/utils/MathUtils';
import type { GateZone } from './gateZones';
import { ZONES } from './gateZones';

export interface ZonePick {
  readonly zone: GateZone;
  /** The point lies on the half that is the table's mirror image. */
  readonly inverted: boolean;
  /** From 0 at the zone's edge toward the middle to 1 at its edge toward the post. */
  readonly xRatio: number;
  /** From 0 at its bottom to 1 at its top. */
  readonly yRatio: number;
}

const CROP_ZONE_RIGHT = -3.581;
const CROP_ZONE_TOP = 2.395;
const CROP_ZONE_BOTTOM = 0;

/** The parts of the net at positive x, named as the clips that make them bulge. */
const GATES_ZONE = [
  { name: 'penaltyNet10', x: [1.79, 3.581], y: [0, 1.2] },
  { name: 'penaltyNet12', x: [1.79, 3.581], y: [1.2, 2.395] },
  { name: 'penaltyNet30', x: [0, 1.79], y: [0, 1.2] },
  { name: 'penaltyNet32', x: [0, 1.79], y: [1.2, 2.395] },
];

/** The ball's clip over the bar, and its sideways drift for a shot at either post between two clip times. */
const BALL_MISS_ANIMATION = { name: 'simpleMissBar', ballDeltaX: [-20.755, 20.755], ballTime: [0.166, 1.5] } as const;

/** Looks points of the goal's mouth up: x runs across from the middle, y up from the ground. */
export class PenaltyGameGateZonesUtils {
  static getHalfGatesLength(): number {
    return -CROP_ZONE_RIGHT;
  }

  static getGatesSize(): Size {
    return { width: -2 * CROP_ZONE_RIGHT, height: CROP_ZONE_TOP };
  }

  static getMissAnimation(): typeof BALL_MISS_ANIMATION {
    return BALL_MISS_ANIMATION;
  }

  /** The nearest point of the mouth. */
  static crop({ x, y }: Point): Vec3 {
    return new Vec3(clamp(x, CROP_ZONE_RIGHT, -CROP_ZONE_RIGHT), clamp(y, CROP_ZONE_BOTTOM, CROP_ZONE_TOP));
  }

  static isInZone({ x, y }: Point, { size: [topLeft, bottomRight] }: GateZone): boolean {
    return x >= topLeft.x && x <= bottomRight.x && y <= topLeft.y && y >= bottomRight.y;
  }

  static calculatePenaltyZone(target: Point): ZonePick {
    const { crop, isInZone } = PenaltyGameGateZonesUtils;
    const { x, y } = crop(target);
    // The rows tile the half mouth, so one of them always holds the point.
    const zone = ZONES.find((each) => isInZone({ x: -Math.abs(x), y }, each)) ?? ZONES[0];
    const inverted = !isInZone({ x, y }, zone);
    const [outer, inner] = zone.size;
    const share = (value: number, from: number, to: number) => Math.min(Math.abs((value - from) / (to - from)), 1);
    return { zone, inverted, xRatio: share(inverted ? -x : x, inner.x, outer.x), yRatio: share(y, inner.y, outer.y) };
  }

  /** Where a beaten keeper dives: to any of the points that allows it and is not the ball's, or else to the last tried. */
  static getZonesFromPointsRange(points: Point[], avoidedName: string): ZonePick {
    const picks = ArrayUtils.shuffle(points).map(PenaltyGameGateZonesUtils.calculatePenaltyZone);
    return picks.find(({ zone }) => zone.availableForMiss && zone.name !== avoidedName) ?? picks[picks.length - 1];
  }

  /** A zone without a clip of its own takes that of the zone which it lies beside. */
  static transformAnimationName(animation: SkeletalAnimation, zoneName: string): string | undefined {
    return [zoneName, zoneName.split('-')[0]].find((name) => animation.getClip(name));
  }

  static calculateGatesZone(contact: Point): { zone: { name: string }; inverted: boolean } {
    const { x, y } = PenaltyGameGateZonesUtils.crop(contact);
    const zone = GATES_ZONE.find((each) => MathUtils.isInRange(Math.abs(x), each.x) && MathUtils.isInRange(y, each.y));
    return { zone: zone ?? GATES_ZONE[0], inverted: contact.x < 0 };
  }
}
