import { emoji } from '#tools/art/emoji';
import type { Picture, Pictures } from '#tools/art/Picture';
import { linearGradient, place, svg, tag } from '#tools/art/svg';
import { FIRST, KIT_PATTERNS, type KitPattern, SECOND, shirt, TRIM } from '../playerMasks/patterns';
import { HEIGHT, INK, line, opposite, pair, path, SKIN, SKIN_SHADE, WIDTH } from './drawing';
import { FACES } from './faces';

// The flat footballer, whole and in parts, and the masks of his kits. Every picture has the same size and shows its
// part in its place, so that one mask fits them all. The kit is middle grey, which takes a colour unchanged.

const NECK = 'M133 112h34v36q-17 16 -34 0z';
const TORSO = 'M126 142q24 22 48 0l36 12l-4 84l2 104q-58 12 -116 0l2 -104l-4 -84z';
const COLLAR = 'M126 140q24 22 48 0l10 4q-34 38 -68 0z';
const SHORTS = 'M94 326h112l11 114q-30 9 -60 2l-7 -44l-7 44q-30 7 -60 -2z';
// Of the parts that come in pairs, the one on the left of the picture.
const SLEEVE = 'M94 153q-24 6 -32 38l-11 42l39 12l10 -30z';
const CUFF = 'M53 224l40 12l-4 13l-40 -12z';
const ARM = 'M56 230l-12 56l-2 56q-8 22 4 32q18 6 22 -14l-1 -18l10 -52l11 -48z';
const LEG = 'M91 430h46l-5 70h-38z';
const SOCK = 'M92 490h42q3 34 -6 62l-2 44h-27l-2 -44q-8 -28 -5 -62z';
const SOCK_TOP = 'M91 486h44v16h-44z';
const BOOT = 'M98 590h29l4 38h-54q-4 -4 0 -10q14 -12 21 -28z';

const CLOTH = 'url(#cloth)';
const sheet = (...parts: string[]) =>
  svg(
    WIDTH,
    HEIGHT,
    linearGradient('cloth', ['#8c8c8c', ['#808080', 0.3], ['#7c7c7c', 0.65], '#5c5c5c'], { x2: 1, y2: 0.2 }),
    ...parts,
  );

const arm = path(ARM, SKIN) + path(SLEEVE, '#747474') + path(CUFF, '#787878');
const boot = path(BOOT, CLOTH) + line('M95 608l9 4M90 615l9 4', '#ffffff', 3) + line('M78 631h51', INK, 5);
const legs = pair(path(LEG, SKIN), path(SOCK, CLOTH), path(SOCK_TOP, '#787878'), boot) + path(SHORTS, CLOTH);
const torso = path(NECK, SKIN_SHADE) + path(TORSO, CLOTH) + path(COLLAR, '#808080');

function kit(pattern: KitPattern): Picture {
  const [left, right] = pattern.sleeves ?? [FIRST, FIRST];
  const drawing = sheet(
    pair(path(SOCK, FIRST), path(SOCK_TOP, TRIM), path(BOOT, TRIM)),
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
  Player: sheet(pair(arm), legs, torso, FACES[0]),
  Legs: sheet(legs),
  Torso: sheet(torso),
  ArmLeft: sheet(opposite(arm)),
  ArmRight: sheet(arm),
  Ball: sheet(place(emoji('soccer-ball', 76), 224, 558)),
  BallShading: sheet(path('M288 578a33 33 0 0 1 -48 44a46 46 0 0 0 48 -44z', '#10265e38')),
  BallShadow: sheet(tag('ellipse', { cx: 262, cy: 630, rx: 32, ry: 7, fill: '#00000055' })),
  ...Object.fromEntries(FACES.map((face, index) => [`Face_${index}`, sheet(face)])),
  ...Object.fromEntries(KIT_PATTERNS.map((pattern, index) => [`Kit_${index + 1}`, kit(pattern)])),
} satisfies Pictures;
