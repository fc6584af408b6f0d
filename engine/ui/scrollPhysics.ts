import { clamp } from '../math/scalar';

/** Where content may rest along one axis. */
export interface Range {
  readonly min: number;
  readonly max: number;
}

/** A movement along one axis as a function of time, so that it takes the same course at any frame rate. */
export interface Motion {
  readonly kind: 'glide' | 'bounce' | 'slide';
  readonly seconds: number;
  /** From where the movement began. */
  distanceAt(seconds: number): number;
}

/** In design units a second; slower than this, the eye takes content to be at rest. */
const RESTING_SPEED = 12;
/** The share of a pull beyond the end that the content follows at first. */
const RUBBER = 0.55;

/** Coasts after a fling, losing the same share of its speed in every moment. A brake of 1 stops at once. */
export function glide(velocity: number, brake: number): Motion {
  const decay = Math.max(0.75 * (1 - brake), 1e-3);
  return {
    kind: 'glide',
    seconds: decay * Math.log(Math.max(Math.abs(velocity) / RESTING_SPEED, 1)),
    distanceAt: (seconds) => velocity * decay * (1 - Math.exp(-seconds / decay)),
  };
}

/** A critically damped spring back to the end of the range. Most of the way is done within `duration`. */
export function bounce(overshoot: number, velocity: number, duration: number): Motion {
  const stiffness = 4 / duration;
  const seconds = 2.25 * duration;
  const left = (time: number) => (overshoot + (velocity + stiffness * overshoot) * time) * Math.exp(-stiffness * time);
  return { kind: 'bounce', seconds, distanceAt: (time) => (time < seconds ? left(time) : 0) - overshoot };
}

/** Goes a given distance in a given time, slowing toward the end. */
export function slide(distance: number, seconds: number): Motion {
  return { kind: 'slide', seconds, distanceAt: (time) => distance * (1 - (1 - time / seconds) ** 4) };
}

export function velocityAt(motion: Motion, seconds: number): number {
  const moment = 1e-4;
  return (motion.distanceAt(seconds) - motion.distanceAt(seconds - moment)) / moment;
}

export const overshootOf = (position: number, { min, max }: Range): number => position - clamp(position, min, max);

/** Follows a finger: fully within the range, and ever less beyond it, never further than `reach`. */
export function pull(position: number, distance: number, range: Range, reach: number): number {
  const shown = overshootOf(position, range);
  const finger = position - shown + shown / RUBBER / Math.max(1 - Math.abs(shown) / reach, 1e-3) + distance;
  const beyond = overshootOf(finger, range);
  return finger - beyond + (beyond * RUBBER) / (1 + (Math.abs(beyond) * RUBBER) / reach);
}
