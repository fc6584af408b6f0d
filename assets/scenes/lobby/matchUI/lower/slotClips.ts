import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';

/** From the middle of one card to that of the next. */
export const CARD_STEP = 216;

const MERGED_SCALE = 1.22;
/** When the outer cards hit the middle one, as the merge sound has it. */
const IMPACT = 0.26;
/** The slot goes on 1.3 s after the hesitating card has begun to turn. */
const HESITATION_END = 0.98;
const HESITATING_FLIP_END = 1.28;

export const SlotCardFlip = new AnimationClip('SlotCardFlip', {
  self: {
    scaleX: [
      [0, 1],
      [0.25, 0, 'cubicIn'],
      [0.5, 1, 'cubicOut'],
    ],
    scaleY: [
      [0, 1],
      [0.25, 1.12, 'quadOut'],
      [0.5, 1, 'quadInOut'],
    ],
    angle: [[0, 0]],
  },
  paths: { AntisipationFX: { active: [[0, false]] }, 'Frame Glow': { opacity: [[0, 0]] } },
  events: [
    [1 / 6, 'audio'],
    [0.25, 'cardFlip'],
  ],
});

/** Ever quicker and wider. */
const TREMBLING = Array.from({ length: 12 }, (_, shake) => {
  const share = (shake + 1) / 12;
  return [0.82 * share ** 0.7, (shake % 2 ? -5 : 5) * share, 'sineInOut'] as const;
});

/** The card lifts, glows and trembles, begins to turn, thinks better of it, and snaps over at last. */
export const SlotCardAntisipationFlip = new AnimationClip('SlotCardAntisipationFlip', {
  self: {
    scaleX: [
      [0, 1],
      [0.2, 1.14, 'backOut'],
      [0.52, 0.72, 'sineInOut'],
      [0.8, 1.24, 'sineInOut'],
      [HESITATION_END, 0, 'cubicIn'],
      [1.12, 1.24, 'cubicOut'],
      [HESITATING_FLIP_END, 1, 'quadInOut'],
    ],
    scaleY: [
      [0, 1],
      [0.2, 1.14, 'backOut'],
      [HESITATION_END, 1.28],
      [1.12, 1.24],
      [HESITATING_FLIP_END, 1, 'quadInOut'],
    ],
    angle: [[0, 0], ...TREMBLING, [0.9, 0]],
  },
  paths: {
    AntisipationFX: {
      active: [
        [0, true],
        [HESITATING_FLIP_END, false],
      ],
      opacity: [
        [0, 0],
        [0.4, 255],
        [1.12, 255],
        [HESITATING_FLIP_END, 0],
      ],
      angle: [
        [0, 0],
        [HESITATING_FLIP_END, -140, 'quadIn'],
      ],
    },
    'Frame Glow': {
      opacity: [
        [0, 0],
        [0.25, 255],
        [1.12, 255],
        [HESITATING_FLIP_END, 0],
      ],
    },
  },
  events: [
    [0, 'audio'],
    [HESITATION_END, 'cardFlip'],
  ],
});

const closingIn = (side: number): NodeTracks => ({
  x: [
    [0, side * CARD_STEP],
    [0.1, side * (CARD_STEP + 44), 'quadOut'],
    [IMPACT, 0, 'cubicIn'],
  ],
  opacity: [
    [0, 255],
    [IMPACT, 0, 'step'],
  ],
});

const swelling: NodeTracks = {
  scale: [
    [IMPACT, 1],
    [IMPACT + 0.1, 1.5, 'quadOut'],
    [0.7, MERGED_SCALE, 'backOut'],
  ],
};

/** The middle card's sides swell, not the card, whose own scale belongs to its flips. */
export const SlotMerge3 = new AnimationClip('SlotMerge3', {
  paths: {
    Card_0: closingIn(-1),
    Card_2: closingIn(1),
    'Card_1/Icon': swelling,
    'Card_1/CardBack': swelling,
    Shine: {
      opacity: [
        [IMPACT, 0],
        [IMPACT + 0.06, 255],
      ],
      scale: [
        [IMPACT, 0.4],
        [0.6, 1, 'backOut'],
      ],
    },
    Flash: {
      opacity: [
        [0, 0],
        [IMPACT, 255, 'step'],
        [0.6, 0, 'quadOut'],
      ],
    },
    Lights: {
      opacity: [
        [0, 0],
        [IMPACT, 255],
      ],
    },
  },
  events: [
    [IMPACT, 'audio'],
    [0.85, 'mergeEnd'],
  ],
});

const RESET_END = 0.36;

const parting = (side: number): NodeTracks => ({
  x: [
    [0, 0],
    [RESET_END, side * CARD_STEP, 'backOut'],
  ],
  opacity: [[0, 255]],
});

const shrinking: NodeTracks = {
  scale: [
    [0, MERGED_SCALE],
    [RESET_END, 1, 'quadOut'],
  ],
};

const dimming: NodeTracks = {
  opacity: [
    [0, 255],
    [RESET_END, 0],
  ],
};

export const SlotMergeReset = new AnimationClip('SlotMergeReset', {
  paths: {
    Card_0: parting(-1),
    Card_2: parting(1),
    'Card_1/Icon': shrinking,
    'Card_1/CardBack': shrinking,
    Shine: dimming,
    Lights: dimming,
  },
});
