import { AnimationClip } from '#engine/animation/AnimationClip';

/** Turns its node round and round, clockwise, once in that many seconds. */
export const turningClip = (name: string, seconds: number) =>
  new AnimationClip(name, {
    wrapMode: 'loop',
    self: {
      angle: [
        [0, 0],
        [seconds, -360],
      ],
    },
  });
