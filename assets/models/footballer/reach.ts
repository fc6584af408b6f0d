/** The keeper's stances that bring his hands to a given point. */
import { shares } from '#engine/3d/MeshBuilder';
import type { Pose } from '#engine/3d/Skeleton';
import { clamp, DEGREES_TO_RADIANS, lerp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import { SIDES, signOf, skeleton } from './skeleton';
import { even, poseOf, type Stance } from './stance';

/** The point between his hands. */
export function gripOf(pose: Pose): Vec3 {
  const bones = skeleton.transformsOf(pose);
  const [left, right] = SIDES.map((side) =>
    bones[skeleton.indexOf(`forearm${side}`)].apply(new Vec3(signOf(side) * 0.25, 0.85)),
  );
  return left.lerp(right, 0.5);
}

/** Moves him sideways, and off the ground if he is too short. */
function carried(stance: Stance, x: number, y: number): Stance {
  const grip = gripOf(poseOf(stance));
  return { ...stance, at: [x - grip.x, 0.3], air: Math.max(y - grip.y, 0) };
}

/** At full stretch along the line from where he stood. */
export function stretchingTo(x: number, y: number): Stance {
  const lean = Math.atan2(x, y - 0.25) / DEGREES_TO_RADIANS;
  const trunk = { hips: [0, 0, -lean], back: [-4], head: [-12] } as const;
  return carried(even([160, 6, 10], [4, 0, 12, 40], { ...trunk, legR: [30, 10, 60, 34] }), x, y);
}

/** With his body behind the ball: the lower it comes, the deeper he squats. */
export function gatheringAt(x: number, y: number): Stance {
  const squat = clamp((1.35 - y) / 1.1, 0, 1);
  const by = (upright: number, deep: number) => lerp(upright, deep, squat);
  const leg = [by(20, 122), by(9, 16), by(26, 122), by(-12, -40)] as const;
  const trunk = { hips: [by(6, 40)], back: [by(4, 30)], head: [by(-8, -44)] } as const;
  const stances = shares(30).map((raised) => even([raised * 140, 0, 28, 14], leg, trunk));
  const misses = stances.map((stance) => Math.abs(gripOf(poseOf(stance)).y - y));
  return carried(stances[misses.indexOf(Math.min(...misses))], x, y);
}
