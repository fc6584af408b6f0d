/** The parts of the standing footballer, measured from his hips. Each is drawn twice: as a picture, and as its mask. */
import { line, mirrored } from '#assets/drawing/paint';
import { tag } from '#assets/drawing/svg';
import { BOOT, fist, SOLE_AND_LACES, STUDS, TORSO } from '../loading/footballer';
import { at, between, degreesFrom, limb, solid, type Tone, type XY } from '../loading/shapes';
import { FIRST, SECOND, TRIM } from '../playerMasks/patterns';

/** Middle grey takes a kit colour unchanged. */
const CLOTH: Tone = ['#808080', '#4e4e4e'];

/** Paints a piece of kit in a mask's `color`. Its `creases` are for the picture, its `print` is for the mask. */
type Brush = (shapes: string[], color: string, extras?: { creases?: string; print?: string }) => string;

export const asPicture: Brush = (shapes, _color, { creases = '' } = {}) => solid(shapes, CLOTH, creases, 16);

export const asMask: Brush = (shapes, color, { print = '' } = {}) => {
  const outline = shapes.map((d) => tag('path', { d, fill: color })).join('');
  const id = `mask${shapes.join().length}`;
  return outline + tag('clipPath', { id }, outline) + tag('g', { clipPath: `url(#${id})` }, print);
};

// Of the parts that come in pairs, the one on the right.
const SHOULDER: XY = [72, -184];
const ELBOW: XY = [132, -74];
const WRIST: XY = [146, 26];
const HIP: XY = [29, 14];
const KNEE: XY = [58, 166];
const ANKLE: XY = [70, 330];

export const NECK = 'M-25 -280H29L30 -230Q22 -206 4 -196Q-18 -208 -27 -230Z';
const COLLAR = 'M-32 -228Q-20 -202 4 -190Q26 -204 35 -228';

export const bareArm = (skin: Tone) =>
  solid([limb(SHOULDER, ELBOW, [26, 33, 22]), limb(ELBOW, WRIST, [22, 30, 16])], skin, '', 12) +
  at(WRIST, 92, fist(skin));

export const bareLegs = (skin: Tone) =>
  mirrored(
    solid(
      [limb(between(HIP, KNEE, 0.5), KNEE, [38, 40, 30]), limb(KNEE, between(KNEE, ANKLE, 0.3), [29, 31, 29])],
      skin,
    ),
  );

export function sleeve(brush: Brush, color = FIRST): string {
  const hem = between(SHOULDER, ELBOW, 0.62);
  const cuff = at(hem, degreesFrom(SHOULDER, hem), line('M0 -32Q14 0 0 32', 18, TRIM));
  return brush([limb(SHOULDER, hem, [35, 40, 35], true)], color, { print: cuff });
}

export function legwear(brush: Brush): string {
  const sockTop = between(KNEE, ANKLE, 0.24);
  const hem = between(HIP, KNEE, 0.6);
  const band = at(sockTop, degreesFrom(KNEE, ANKLE), line('M6 -40Q-4 0 6 40', 24, SECOND));
  const sock = brush([limb(ANKLE, sockTop, [21, 20, 35], true)], FIRST, { print: band });
  const boot = at(ANKLE, 0, brush === asPicture ? STUDS : '', brush([BOOT], TRIM, { creases: SOLE_AND_LACES }));
  const thighs = [-1, 1].map((side) => limb([side * HIP[0], HIP[1]], [side * hem[0], hem[1]], [42, 52, 48], true));
  return mirrored(sock, boot) + brush(thighs, SECOND, { creases: line('M0 52V110', 5, CLOTH[1]) });
}

export function jersey(brush: Brush, pattern = ''): string {
  const creases = [
    line('M-40 -34Q-10 -20 26 -28M-46 -56Q-30 -46 -14 -46', 5, CLOTH[1]),
    line(COLLAR, 24, '#606060'),
    line(COLLAR, 18, CLOTH[0]),
  ].join('');
  const crest = tag('path', { d: 'M36 -196h28v16q0 14 -14 20q-14 -6 -14 -20z', fill: TRIM });
  return brush([TORSO], FIRST, { creases, print: pattern + crest + line(COLLAR, 20, TRIM) });
}
