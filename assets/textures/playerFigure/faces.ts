/*
 * Draws six cartoon heads as markup strings, each from a hair outline, a hair colour and sometimes
 * a beard or headband. `head` lays these over a shared face.
 */
import { tag } from '#tools/art/svg';
import { INK, line, pair, path, SKIN, SKIN_SHADE } from './drawing';

/**
 * These outlines are centred on x 150, the middle of the canvas. After the opening M they use
 * relative commands only, so changing that point moves the whole shape.
 */
const QUIFF = 'M103 78q-12 -50 20 -58q26 -20 58 -6q28 14 16 64l-9 -26q-36 8 -72 -4z';
const CROP = 'M103 76q-6 -52 47 -52t47 52l-8 -22q-39 -12 -78 0z';
const SPIKES = 'M103 78l-6 -44l14 4l2 -24l16 12l10 -22l13 18l16 -17l5 22l18 -9l-2 20l14 -2l-6 42l-10 -24q-37 -8 -74 0z';
const CURLS =
  'M102 80a18 18 0 0 1 -6 -32a19 19 0 0 1 18 -27a21 21 0 0 1 36 -8a21 21 0 0 1 36 8a19 19 0 0 1 18 27a18 18 0 0 1 -6 32l-10 -26q-38 -10 -76 0z';
const MANE = 'M99 122q-18 -104 51 -104t51 104q-10 -26 -12 -62q-26 -2 -39 -18q-13 16 -39 18q-2 36 -12 62z';
const MOHAWK = 'M132 50q-4 -34 18 -47q22 13 18 47q-18 7 -36 0z';
const BEARD = 'M105 88q8 20 22 16q23 -8 46 0q14 4 22 -16q2 46 -45 50q-47 -4 -45 -50z';
const HEADBAND = 'M103 54q47 -12 94 0v10q-47 -12 -94 0z';

/**
 * The ears come first, so that the face covers their inner sides. Eyes, brows and mouth follow
 * `extra`, so a beard cannot hide them. The brows take the hair colour.
 */
const head = (hair: string, color: string, extra = ''): string =>
  [
    pair(tag('ellipse', { cx: 104, cy: 84, rx: 8, ry: 12, fill: SKIN_SHADE })),
    path('M105 66q2 -36 45 -36t45 36v24q-6 42 -45 44q-39 -2 -45 -44z', SKIN),
    path(hair, color),
    extra,
    pair(tag('ellipse', { cx: 132, cy: 85, rx: 4.5, ry: 6.5, fill: INK }), line('M122 72l18 -1', color, 5)),
    line('M146 98q4 3 8 0', SKIN_SHADE, 4),
    tag('path', { d: 'M136 110h28q-3 11 -14 11t-14 -11z', fill: '#fff', stroke: '#8a3b2a', strokeWidth: 2.5 }),
  ].join('');

/** By face number. */
export const FACES = [
  head(QUIFF, '#4a2c1a'),
  head(SPIKES, '#d9a03a'),
  head(CURLS, '#241a1c'),
  head(CROP, '#6b3a1c', path(BEARD, '#6b3a1c')),
  head(MANE, '#3a2416', path(HEADBAND, '#ffffff')),
  head(MOHAWK, '#d2521f'),
];
