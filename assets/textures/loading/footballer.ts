/*
 * Draws a football player from looks, strip and pose. `footballer` first turns the hips and
 * shoulders by the lean, then hangs the limbs on them; jersey and head are drawn upright and
 * turned as a whole. Later parts cover earlier ones, so the order of the layers decides how the
 * joints look.
 */
import { lettering } from '#assets/drawing/lettering';
import { line } from '#assets/drawing/paint';
import { svg, tag } from '#assets/drawing/svg';
import { head, type Looks } from './head';
import { at, between, degreesFrom, limb, rotated, solid, type Tone, type XY } from './shapes';

export interface Strip {
  shirt: Tone;
  shorts: Tone;
  trim: string;
  boots: Tone;
}

interface Arm {
  elbow: XY;
  wrist: XY;
}

interface Leg {
  knee: XY;
  ankle: XY;
  /** Where the toes point, in degrees clockwise from the right. */
  toes: number;
}

/** Of a player who faces right. Places are measured from the hips, downward; pairs are [left, right] in the picture. */
export interface Pose {
  /**
   * Turns the body about the hips. The joints of arms and legs are given where they end up and do
   * not turn with it.
   */
  lean: number;
  nod: number;
  arms: readonly [Arm, Arm];
  legs: readonly [Leg, Leg];
}

/**
 * Places on the upright body, in the order left, right that arms and legs share. The arms need
 * them turned by the lean, the jersey as they are.
 */
const SHOULDERS: XY[] = [
  [-70, -187],
  [70, -188],
];
export const TORSO =
  'M32 -232C56 -226 84 -218 90 -190C90 -130 66 -80 70 -8Q0 16 -68 -8C-66 -90 -88 -130 -90 -190C-84 -218 -56 -226 -28 -232Z';
export const BOOT = 'M-24 -12Q0 -2 22 -14C36 4 62 12 88 20C104 26 106 44 90 46L-22 46C-36 36 -32 8 -24 -12Z';
export const STUDS = line('M-14 48v8M6 48v8M54 48v8M78 48v8', 10, '#dfe8ff');
export const SOLE_AND_LACES =
  line('M-30 45H104', 12, '#ffffff') + line('M28 -2l-8 10M42 6l-7 10M56 12l-6 9', 4.5, '#ffffff');
const FIST = 'M-4 -17C8 -22 14 -32 26 -30C34 -29 36 -24 36 -22C52 -22 56 -12 55 0C56 16 50 26 34 26C18 28 8 22 -4 17Z';
const FINGERS = 'M38 -9H53M38 3H54M37 14H50M36 -21Q32 -10 20 -10';

export const fist = (skin: Tone) => solid(FIST, skin, line(FINGERS, 3.5, skin[1]), 7);

/**
 * The fist is drawn pointing right and then turned along the forearm, so it follows from elbow and
 * wrist without an angle of its own.
 */
function arm(shoulder: XY, { elbow, wrist }: Arm, { skin }: Looks): string {
  return [
    solid([limb(shoulder, elbow, [28, 35, 22]), limb(elbow, wrist, [22, 31, 16])], skin, '', 12),
    at(wrist, degreesFrom(elbow, wrist), fist(skin)),
  ].join('');
}

function leg(hip: XY, { knee, ankle, toes }: Leg, { skin }: Looks, { shirt, trim, boots }: Strip): string {
  // The sock starts at 0.24 of the way from knee to ankle, while the bare shin goes on to 0.4.
  // With a shin of 100, the 16 between are covered twice, so no gap opens at the edge of the sock.
  const sockTop = between(knee, ankle, 0.24);
  const sock = limb(ankle, sockTop, [21, 20, 35], true);
  const bands = at(
    sockTop,
    degreesFrom(knee, ankle),
    line('M4 -40Q-6 0 4 40', 20, trim),
    line('M28 -40Q18 0 28 40', 6, trim),
  );
  return [
    solid([limb(hip, knee, [42, 52, 30]), limb(knee, between(knee, ankle, 0.4), [29, 31, 29])], skin),
    solid(sock, shirt, bands),
    at(ankle, toes, STUDS, solid(BOOT, boots, SOLE_AND_LACES, 8)),
  ].join('');
}

function shorts(hips: XY[], { legs }: Pose, strip: Strip): string {
  // A trouser leg ends at 0.58 of the way to the knee, so it follows the thigh in any pose.
  const hems = hips.map((hip, side) => between(hip, legs[side].knee, 0.58));
  const edges = hems.map((hem, side) =>
    at(hem, degreesFrom(hips[side], hem), line('M-3 -56Q20 0 -3 56', 16, strip.shirt[0])),
  );
  // Joins the two hips; without it the trouser legs would be separate pieces.
  const seat = limb(hips[0], hips[1], [40, 54, 40]);
  return solid(
    [seat, ...hems.map((hem, side) => limb(hips[side], hem, [42, 54, 52], true))],
    strip.shorts,
    edges.join(''),
    18,
  );
}

/** Upright, with the elbows as seen from there. */
function jersey(shirtNumber: string, elbows: XY[], { skin }: Looks, { shirt, trim }: Strip): string {
  // Sleeves end at 0.62 of the way to the elbow, and the trim is set across that end.
  const hems = SHOULDERS.map((shoulder, side) => between(shoulder, elbows[side], 0.62));
  const sleeves = hems.map((hem, side) => limb(SHOULDERS[side], hem, [35, 40, 35], true));
  const print = [
    ...hems.map((hem, side) => at(hem, degreesFrom(SHOULDERS[side], hem), line('M0 -32Q14 0 0 32', 16, trim))),
    line(
      'M-40 -40Q-10 -26 26 -34M-46 -62Q-30 -52 -14 -52M-70 -178Q-72 -160 -80 -146M74 -180Q76 -160 82 -148',
      5,
      shirt[1],
    ),
    tag('path', { d: lettering(shirtNumber, { size: 112, weight: 900, x: 8, y: -72 }), fill: trim }),
    tag('path', { d: 'M36 -200h28v16q0 14 -14 20q-14 -6 -14 -20z', fill: '#ffe68a', stroke: shirt[1], strokeWidth: 3 }),
  ].join('');
  const neck = 'M-24 -280H28L30 -230Q22 -206 6 -196Q-18 -208 -27 -230Z';
  // The collar goes over the shirt, and the neck over the inner edge of the collar.
  return [
    solid([TORSO, ...sleeves], shirt, print, 20),
    line('M-32 -226Q-20 -202 6 -190Q26 -204 35 -226', 18, trim),
    solid(neck, skin, tag('ellipse', { cx: 4, cy: -250, rx: 44, ry: 30, fill: skin[1] }), 6),
  ].join('');
}

/** 860 by 960, with the hips 560 below the middle of the upper edge. */
export function footballer(shirtNumber: string, looks: Looks, strip: Strip, pose: Pose): string {
  const onBody = (place: XY) => rotated(place, pose.lean);
  const hips = [onBody([-28, 14]), onBody([30, 14])];
  // The jersey is turned by the lean later on, so the elbows are turned back first. With a lean of
  // 10 they go by -10 here and by 10 with the jersey, and the sleeves end up on the arms.
  const elbows = pose.arms.map(({ elbow }) => rotated(elbow, -pose.lean));
  // Shorts hide the tops of the legs, and the jersey hides the shoulders and the waistband. The
  // head comes last, placed by the lean but turned by the nod alone.
  const figure = [
    ...pose.legs.map((joints, side) => leg(hips[side], joints, looks, strip)),
    shorts(hips, pose, strip),
    ...pose.arms.map((joints, side) => arm(onBody(SHOULDERS[side]), joints, looks)),
    at([0, 0], pose.lean, jersey(shirtNumber, elbows, looks, strip)),
    at(onBody([4, -306]), pose.nod, head(looks)),
  ];
  return svg(860, 960, at([430, 560], 0, ...figure));
}
