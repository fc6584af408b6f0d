import { AnimationClip } from '#engine/animation/AnimationClip';

const END = 5 / 12;

/** Fades "Backdrop" in and brings the node `content` up from below the screen. */
export const appearClip = (name: string, content: string) =>
  new AnimationClip(name, {
    paths: {
      Backdrop: {
        opacity: [
          [0, 0],
          [0.25, 185],
        ],
      },
      [content]: {
        y: [
          [0, -2000],
          [0.25, 40, 'cubicOut'],
          [0.4, -5, 'sineInOut'],
          [0.5, 0, 'sineInOut'],
        ],
        scale: [
          [0, 0.85],
          [0.25, 1, 'quadOut'],
        ],
      },
    },
  });

/** Fades "Backdrop" out and sends the node `content` off the top of the screen. */
export const disappearClip = (name: string, content: string) =>
  new AnimationClip(name, {
    paths: {
      Backdrop: {
        opacity: [
          [0, 185],
          [END, 0, 'quadIn'],
        ],
      },
      [content]: {
        y: [
          [0, 0],
          [1 / 12, -80, 'quadOut'],
          [END, 2000, 'quadIn'],
        ],
        scale: [
          [0, 1],
          [END, 0.8, 'quadIn'],
        ],
      },
    },
  });
