/*
 * Draws the mood pictures of the emoji set: a silver face made here from ovals and a line for no
 * mood, and ready-made motifs for the moods.
 */
import { lit, SILVER, STEEL } from '#assets/drawing/motifs/tones';
import { oval } from '#assets/drawing/outlines';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import { embossed, emojiMotif, fill, icon, line } from '#assets/drawing/paint';

const SIZE = 112;

/**
 * Only the place in this list decides a picture's number, so a new mood belongs at the end.
 */
const MOODS = [
  'smiling-face-with-sunglasses',
  'face-with-tears-of-joy',
  'star-struck',
  'face-with-steam-from-nose',
  'loudly-crying-face',
  'thumbs-up',
  'fire',
];

export default {
  /** No mood chosen. */
  DefaultEmoji: icon(
    SIZE,
    embossed(8, fill(oval(94), lit(SILVER))),
    fill(oval(12, 18, -32, -22) + oval(12, 18, 32, -22), STEEL.deep),
    line('M-44 26Q0 72 44 26', 14, STEEL.deep),
  ),
  ...numbered(
    'Emoji',
    MOODS.map((name) => icon(SIZE, emojiMotif(name))),
  ),
} satisfies Pictures;
