/*
 * Holds the pointing hand, the ring that spreads from a touch, and the coach, who is drawn by a
 * module of his own.
 */
import { oval } from '#assets/drawing/outlines';
import type { Pictures } from '#assets/drawing/Picture';
import { line, radial, scene, shadowed } from '#assets/drawing/paint';
import { svg } from '#assets/drawing/svg';
import { INK, solid } from '../loading/shapes';
import { coach } from './coach';

/**
 * The finger ends in a half circle of radius 26 from x 86 to 138 at y 36, so its tip is at x 112,
 * y 10. Moving it makes the 112 stated below wrong.
 */
const GLOVE =
  'M86 36A26 26 0 0 1 138 36V118C150 100 180 106 182 128C196 114 224 122 224 146C240 136 266 146 266 172V216C266 252 250 272 238 292H112C90 266 50 240 28 190C18 164 50 148 68 170L86 194Z';
const CUFF = 'M114 286H236Q248 286 248 298V322Q248 334 236 334H114Q102 334 102 322V298Q102 286 114 286Z';

export default {
  /** The fingertip is at the upper edge, 112 from the left. */
  TutorialHand: svg(
    300,
    357,
    shadowed(
      7,
      solid(GLOVE, ['#ffffff', '#a9bce6'], line('M138 118V166M182 128V172M224 146V180M86 194V214', 5, INK)),
      solid(CUFF, ['#ffd23c', '#d97c0c'], '', 9),
    ),
  ),
  Ripple: scene(220, 220, radial(oval(100), [['#ffffff00', 0.4], '#ffffff70']), line(oval(100), 10, '#ffffff')),
  NPC_1_1: coach(),
} satisfies Pictures;
