/*
 * Makes the clips of a duel card: being selected, dropped, moved to the centre, beckoning, and
 * winning or losing a clash. Positions are in the card's own row, and the two rows stand at
 * different heights, so a `Corner` gives each row its start and the window's middle. Winner and
 * loser play separate clips that share `HIT`, and must start together for the blow to match.
 */
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { KeyData } from '#engine/animation/Track';
import { BECKONING, beckoning } from '../../../../animations/beckoning';
import { frame } from '../../../../animations/frame';
import { CARD_SPACING, CAROUSEL_Y, CHOSEN_Y } from './measures';

/** Below the tallest screen, from either row. */
const FALL = 1900;
/** When the two cards meet. */
const HIT = frame(5);

const select = new AnimationClip('CardSelect', {
  self: {
    y: [
      [0, 0],
      [frame(6), -36, 'quadOut'],
      [frame(16), 30, 'sineInOut'],
      [frame(29), 0, 'sineInOut'],
    ],
    scale: [
      [0, 1],
      [frame(6), 0.9, 'quadOut'],
      [frame(16), 1.14, 'sineInOut'],
      [frame(29), 1, 'sineInOut'],
    ],
  },
  paths: {
    Flash: {
      opacity: [
        [0, 0],
        [frame(4), 230],
        [frame(22), 0],
      ],
    },
  },
});

/**
 * Full opacity until six frames before `end`, so `end` must be later than that.
 */
const fadeBy = (end: number): KeyData<number>[] => [
  [end - frame(6), 255],
  [end, 0],
];

const drop = (name: string, end: number, angle: number) =>
  new AnimationClip(name, {
    self: {
      y: [
        [0, 0],
        [frame(6), 30, 'quadOut'],
        [end, -FALL, 'cubicIn'],
      ],
      angle: [
        [0, 0],
        [end, angle, 'quadIn'],
      ],
      opacity: fadeBy(end),
    },
  });

/**
 * Slots 0, 1 and 2 start at -CARD_SPACING, 0 and CARD_SPACING. A card standing elsewhere would
 * jump on the first frame.
 */
const centerMove = (slot: number) =>
  new AnimationClip(`CardCenterMove_${slot}`, {
    self: {
      position: [
        [0, [(slot - 1) * CARD_SPACING, 0]],
        [frame(25), [0, CHOSEN_Y], 'cubicInOut'],
      ],
    },
    events: [[0, 'whoosh']],
  });

const beckon = (slot: number) =>
  new AnimationClip(`CardBeckon_${slot}`, {
    ...BECKONING,
    paths: { CardImage: { scale: beckoning(slot / 2, 1, 1.06) } },
  });

/** Where a card stands before the clash, and where the window's middle is, both in its own row. */
interface Corner {
  readonly home: number;
  readonly middle: number;
}

/**
 * This row is not shifted, so its zero is the window's middle.
 */
const BOTTOM: Corner = { home: CHOSEN_Y, middle: 0 };
/**
 * The enemy row is raised by CAROUSEL_Y, so the middle lies that far below its zero.
 */
const TOP: Corner = { home: 0, middle: -CAROUSEL_Y };

function win(name: string, end: number, { home, middle }: Corner) {
  // Overshoots the middle by a fifth of the way travelled: from a home of -300 to a middle of 0,
  // the strike lands at 60.
  const strike = middle + (middle - home) * 0.2;
  // Must come after frame 28, where the card settles, or the keys fall out of order; the shorter
  // clip leaves at 81 - 22 = 59.
  const leaves = end - frame(22);
  return new AnimationClip(name, {
    self: {
      y: [
        [0, home],
        [HIT, strike, 'quadIn'],
        [frame(28), middle, 'backOut'],
        [leaves, middle],
        [end, middle - FALL, 'backIn'],
      ],
      scale: [
        [0, 1],
        [HIT, 1.1],
        [frame(28), 1.5, 'backOut'],
        [leaves, 1.56],
      ],
      angle: [
        [0, 0],
        [HIT, -9],
        [frame(30), 0, 'backOut'],
      ],
      opacity: fadeBy(end),
    },
    paths: {
      Flash: {
        opacity: [
          [0, 0],
          [HIT, 220],
          [frame(22), 0],
        ],
      },
    },
  });
}

function lose(name: string, end: number, { home, middle }: Corner) {
  // Points from the middle back to the card's own side. With home 0 and middle -500 it is 1, and
  // the card ends at 800, 1200, up and to the right.
  const away = Math.sign(home - middle);
  return new AnimationClip(name, {
    self: {
      position: [
        [HIT, [0, home]],
        [end, [away * 800, home + away * 1200], 'sineOut'],
      ],
      angle: [
        [HIT, 0],
        [end, -620],
      ],
      scale: [
        [HIT, 1],
        [end, 0.6],
      ],
      opacity: fadeBy(end),
    },
  });
}

export const cardClips = [
  select,
  drop('CardDisappear', frame(35), 40),
  drop('CardDisappearTop', frame(31), -14),
  ...[0, 1, 2].map(centerMove),
  ...[0, 1, 2].map(beckon),
  win('CardBattleBottom', frame(91), BOTTOM),
  win('CardBattleTop', frame(81), TOP),
  lose('CardBattleBottomLoose', frame(45), BOTTOM),
  lose('CardBattleTopLoose', frame(50), TOP),
];
