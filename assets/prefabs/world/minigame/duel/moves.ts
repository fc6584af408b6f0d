/**
 * The words of the duel's choreography. All actors share one origin, the spot from which the ball is played;
 * the goal lies toward -z.
 */
import { type PoseKey, SkeletalClip } from '#engine/3d/SkeletalClip';
import { DEGREES_TO_RADIANS } from '#engine/math/scalar';
import { frame } from '../../../../animations/frame';
import { SPIN } from '../../../../models/ball';
import { STRIDE } from '../../../../models/footballer/clips';
import { keysOf, type Stance } from '../../../../models/footballer/stance';

/** Metres from the origin to the goal line. */
export const GOAL_DISTANCE = 18;

/** Seconds. The intro ends in slow motion, which holds while the cards are played; the slow-out leads on from it. */
export const INTRO = frame(164);
export const SLOW_MOTION = 1.98;
export const SLOW_OUT = 0.8;
/** When, in the clips that follow the slow-out, the foot meets the ball. */
export const KICK = 0.1;

export const TO_GOAL = 180;

export type Key = readonly [seconds: number, stance: Stance];
export type Waypoint = readonly [seconds: number, x: number, z: number];

/** A stance at a time and a place. At heading 0 he faces +z. */
export function pose([seconds, x, z]: Waypoint, stance: Stance, heading = 0): Key {
  const [bow, twist = 0, tip] = stance.hips ?? [];
  return [seconds, { ...stance, at: [x, z], hips: [bow, twist + heading, tip] }];
}

/** Metres from one stance of a stride to the next. */
const PACE = 0.55;

/** A run from waypoint to waypoint, the legs keeping up with the ground. `phase` is his place in the stride. */
export function running(phase: number, ...way: readonly Waypoint[]): Key[] {
  const keys: Key[] = [];
  for (const [leg, to] of way.slice(1).entries()) {
    const from = way[leg];
    const [seconds, x, z] = to.map((value, index) => value - from[index]);
    const heading = TO_GOAL + Math.atan2(-x, -z) / DEGREES_TO_RADIANS;
    const steps = Math.max(Math.round(Math.hypot(x, z) / PACE), 1);
    for (let step = leg === 0 ? 0 : 1; step <= steps; step++) {
      const share = step / steps;
      const stance = STRIDE[(phase + keys.length) % (STRIDE.length - 1)];
      keys.push(pose([from[0] + seconds * share, from[1] + x * share, from[2] + z * share], stance, heading));
    }
  }
  return keys;
}

export const acting = (name: string, ...keys: readonly Key[]) => new SkeletalClip(name, keysOf(...keys));

/** A clip in which the ball stays on the grass. */
export const rolling = (name: string, ...way: readonly Waypoint[]) =>
  new SkeletalClip(
    name,
    way.map(([seconds, x, z]): PoseKey => [seconds, { ball: [z * SPIN, 0, 0, x, 0, z] }]),
  );
