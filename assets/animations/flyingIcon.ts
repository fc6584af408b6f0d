import { AnimationClip, tracksOf } from '#engine/animation/AnimationClip';
import { ParticleSystem } from '#engine/particles/ParticleSystem';

/** Stars a second, until the icon flies. */
export const RESTING_STAR_RATE = 10;

const CONTENT = 'TranslationGRP/ScaleContent';
const TRAIL = `${CONTENT}/Stars_particlesystem`;
const RISEN = 9 / 60;
const SQUASHED = 16 / 60;
const ROUND_AGAIN = 25 / 60;
const SETTLED = 35 / 60;
const LANDED = 25 / 60;

const popsTo = (squashed: number) =>
  [
    [0, 0.3],
    [RISEN, 1.1, 'quadOut'],
    [SQUASHED, squashed, 'sineInOut'],
    [ROUND_AGAIN, 1, 'sineInOut'],
  ] as const;

const appear = new AnimationClip('FlyingIconGenericAppear', {
  paths: {
    TranslationGRP: {
      y: [
        [0, 0],
        [RISEN, 90, 'quadOut'],
        [SETTLED, 80, 'sineInOut'],
      ],
      scaleX: popsTo(0.95),
      scaleY: popsTo(1.05),
    },
    [`${CONTENT}/IconGlow`]: {
      opacity: [
        [0, 0],
        [RISEN, 255],
        [ROUND_AGAIN, 0],
      ],
    },
    [TRAIL]: { components: [tracksOf(ParticleSystem, { rate: [[0, RESTING_STAR_RATE]] })] },
  },
});

const goneOnLanding = {
  active: [
    [0, true],
    [LANDED, false],
  ],
} as const;

/** The way itself is a tween of the root, as it differs from flight to flight. */
const flight = new AnimationClip('FlyingIconGenericFlight', {
  paths: {
    TranslationGRP: {
      scale: [
        [0, 1],
        [3 / 60, 1.2, 'quadOut'],
        [8 / 60, 1, 'sineInOut'],
        [24 / 60, 0.7, 'quadIn'],
      ],
      angle: [
        [5 / 60, 0],
        [24 / 60, 120, 'quadIn'],
      ],
    },
    [`${CONTENT}/Icon`]: goneOnLanding,
    [`${CONTENT}/IconGlow`]: goneOnLanding,
    [TRAIL]: {
      components: [
        tracksOf(ParticleSystem, {
          rate: [
            [0, 100],
            [LANDED, 0, 'step'],
          ],
        }),
      ],
    },
  },
});

export const flyingIconClips = [appear, flight];
