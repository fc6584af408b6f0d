/*
 * Maps the names of the icons to emoji. The trophy is asked for at 384, ball and gift at 192; the
 * others leave the size to the default of `emoji`.
 */
import { emoji } from '#tools/art/emoji';
import type { Pictures } from '#tools/art/Picture';

export default {
  Ball: emoji('soccer-ball', 192),
  Trophy: emoji('trophy', 384),
  Gift: emoji('wrapped-gift', 192),
  Chat: emoji('speech-balloon'),
  Shop: emoji('shopping-bags'),
  News: emoji('newspaper'),
  Bell: emoji('bell'),
  Crown: emoji('crown'),
  Fire: emoji('fire'),
  Lock: emoji('locked'),
  Stopwatch: emoji('stopwatch'),
  Sparkles: emoji('sparkles'),
  Medal_1: emoji('1st-place-medal'),
  Medal_2: emoji('2nd-place-medal'),
  Medal_3: emoji('3rd-place-medal'),
} satisfies Pictures;
