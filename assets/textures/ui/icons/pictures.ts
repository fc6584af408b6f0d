/*
 * Names the emoji that serve as icons, some with a number passed along and the others without;
 * only the ball is drawn by a motif.
 */
import { emoji } from '#assets/drawing/emoji';
import { ball } from '#assets/drawing/motifs/ball';
import type { Pictures } from '#assets/drawing/Picture';
import { icon } from '#assets/drawing/paint';

/**
 * `satisfies` checks the entries yet keeps their exact keys in the type, so a wrong icon name can
 * fail at compile time.
 */
export default {
  Ball: icon(192, ball()),
  Trophy: emoji('trophy', 384),
  Gift: emoji('wrapped-gift', 192),
  Chat: emoji('speech-balloon'),
  News: emoji('newspaper'),
  Shop: emoji('shopping-bags'),
  Globe: emoji('globe-showing-europe-africa', 192),
  Crown: emoji('crown'),
  Fire: emoji('fire'),
  Shield: emoji('shield'),
  Shoe: emoji('running-shoe'),
  Handshake: emoji('handshake', 256),
  Lock: emoji('locked'),
  Stopwatch: emoji('stopwatch'),
  Medal_1: emoji('1st-place-medal'),
  Medal_2: emoji('2nd-place-medal'),
  Medal_3: emoji('3rd-place-medal'),
} satisfies Pictures;
