/*
 * Animates an icon in two clips that key the same nodes: the first pops it up and lets it settle,
 * the second swells, shrinks and spins it until it lands. The first ends at scale 1, where the
 * second begins. The star rate goes from 10 in the first to 100 in the second, and to 0 on
 * landing.
 */
import { AnimationClip, tracksOf } from '#engine/animation/AnimationClip';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { frame } from './frame';

/** Stars a second, until the icon flies. */
export const RESTING_STAR_RATE = 10;

const CONTENT = 'TranslationGRP/ScaleContent';
const TRAIL = `${CONTENT}/Stars_particlesystem`;
const RISEN = frame(9);
const SQUASHED = frame(16);
const ROUND_AGAIN = frame(25);
const SETTLED = frame(35);
/**
 * Counted from the start of the flight, while ROUND_AGAIN counts from the start of the appearance,
 * so the two may change apart.
 */
const LANDED = frame(25);

/**
 * Both axes share every key but the one at frame 16. There x gets 0.95 and y 1.05, so the icon is
 * briefly taller than wide before both return to 1.
 */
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

/**
 * Comes one frame after the shrinking and turning end at frame 24. The trail does not use it: it
 * stays active and only its rate drops to 0.
 */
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
        [frame(3), 1.2, 'quadOut'],
        [frame(8), 1, 'sineInOut'],
        [frame(24), 0.7, 'quadIn'],
      ],
      angle: [
        [frame(5), 0],
        [frame(24), 120, 'quadIn'],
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
