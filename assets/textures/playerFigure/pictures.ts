import type { Picture, Pictures } from '#tools/art/Picture';
import { linearGradient, svg, tag } from '#tools/art/svg';
import { FIRST, KIT_PATTERNS, type KitPattern, SECOND, shirt, TRIM } from '../playerMasks/patterns';

// The flat footballer and the masks of his kits. A picture of this size in this pose, whole or one part of him, is
// dressed by the player skin materials; the kit is drawn in middle grey, which takes a colour unchanged.

const [WIDTH, HEIGHT] = [300, 640];
const [SKIN, SKIN_SHADE, HAIR, BOOT] = ['#f0b48a', '#d8956b', '#4a2c1a', '#1b2140'];

const TORSO = 'M126 142q24 22 48 0l36 12l-4 84l2 104q-58 12 -116 0l2 -104l-4 -84z';
const COLLAR = 'M126 140q24 22 48 0l10 4q-34 38 -68 0z';
const SHORTS = 'M93 336h114l10 104q-30 9 -60 2l-7 -44l-7 44q-30 7 -60 -2z';
// Of the parts that come in pairs, the one on the left of the picture.
const SLEEVE = 'M94 153q-24 6 -32 38l-11 42l39 12l10 -30z';
const CUFF = 'M53 224l40 12l-4 13l-40 -12z';
const ARM = 'M56 230l-12 56l-2 56q-8 22 4 32q18 6 22 -14l-1 -18l10 -52l11 -48z';
const LEG = 'M91 430h46l-5 70h-38z';
const SOCK = 'M92 490h42q3 34 -6 62l-2 44h-27l-2 -44q-8 -28 -5 -62z';
const SOCK_TOP = 'M91 486h44v16h-44z';
const SHOE = 'M98 590h29l4 34q0 8 -8 8h-42q-10 -2 -4 -14q14 -12 21 -28z';

const path = (d: string, fill: string) => tag('path', { d, fill });
const opposite = (...parts: string[]) => tag('g', { transform: `matrix(-1 0 0 1 ${WIDTH} 0)` }, ...parts);
const pair = (...parts: string[]) => parts.join('') + opposite(...parts);
const line = (d: string, stroke: string, strokeWidth: number) =>
  tag('path', { d, stroke, strokeWidth, fill: 'none', strokeLinecap: 'round' });

const head = [
  path('M133 112h34v36q-17 16 -34 0z', SKIN_SHADE),
  pair(tag('ellipse', { cx: 104, cy: 84, rx: 8, ry: 12, fill: SKIN_SHADE })),
  path('M105 56q45 -50 90 0v34q-6 42 -45 44q-39 -2 -45 -44z', SKIN),
  path('M103 78q-12 -50 20 -58q26 -20 58 -6q28 14 16 64l-9 -26q-36 8 -72 -4z', HAIR),
  pair(tag('ellipse', { cx: 132, cy: 84, rx: 4.5, ry: 6.5, fill: BOOT }), line('M122 70l18 -1', HAIR, 5)),
  line('M146 99q4 3 8 0', SKIN_SHADE, 4),
  line('M136 110q14 11 28 0', '#8a3b2a', 4),
];

const player = svg(
  WIDTH,
  HEIGHT,
  linearGradient('cloth', ['#8c8c8c', ['#808080', 0.3], ['#7c7c7c', 0.65], '#5c5c5c'], { x2: 1, y2: 0.2 }),
  pair(path(ARM, SKIN), path(LEG, SKIN), path(SOCK, 'url(#cloth)'), path(SOCK_TOP, '#787878')),
  pair(path(SHOE, BOOT), line('M88 618l30 -10', '#ffd257', 5), path(SLEEVE, '#747474'), path(CUFF, '#787878')),
  path(SHORTS, 'url(#cloth)'),
  ...head,
  path(TORSO, 'url(#cloth)'),
  path(COLLAR, '#808080'),
);

function kit(pattern: KitPattern): Picture {
  const [left, right] = pattern.sleeves ?? [FIRST, FIRST];
  const drawing = svg(
    WIDTH,
    HEIGHT,
    pair(path(SOCK, FIRST), path(SOCK_TOP, TRIM)),
    path(SLEEVE, left),
    opposite(path(SLEEVE, right)),
    pair(path(CUFF, TRIM)),
    path(SHORTS, SECOND),
    tag('clipPath', { id: 'torso' }, tag('path', { d: TORSO })),
    tag('g', { clipPath: 'url(#torso)' }, shirt(pattern, { x: 90, y: 142, width: 120, height: 206 })),
    path(COLLAR, TRIM),
  );
  return { svg: drawing, lossless: true };
}

export default {
  Player: player,
  ...Object.fromEntries(KIT_PATTERNS.map((pattern, index) => [`Kit_${index + 1}`, kit(pattern)])),
} satisfies Pictures;
