/*
 * Draws a flat footballer as layers of one size, which line up because their parts are placed from
 * `JOINTS`. `looksOf` turns a person into the colours and styles that the skin, hair and head
 * need. Clothes are drawn once in grey, and the same shapes return in the kit masks as colour
 * codes. `whole` puts all the layers of a person into a single picture.
 */
import { ball } from '#assets/drawing/motifs/ball';
import { oval } from '#assets/drawing/outlines';
import { numbered, type Picture, type Pictures } from '#assets/drawing/Picture';
import { at, fill, radial, scene } from '#assets/drawing/paint';
import { type Hairstyle, PEOPLE, type Person } from '#assets/drawing/people';
import { tag } from '#assets/drawing/svg';
import { Color } from '#engine/math/Color';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import { head, type Looks } from '../loading/head';
import { INK, solid, type Tone } from '../loading/shapes';
import { FIRST, KIT_PATTERNS, type KitPattern, shirt } from '../playerMasks/patterns';
import { asMask, asPicture, bareArm, bareLegs, jersey, legwear, NECK, sleeve } from './body';
import { FIGURE_SIZE, JOINTS } from './layout';

/**
 * The sheet ends at x -210 and the ball's middle lies at -140. Its ink rim reaches -202 and its
 * shadow -204, so there is little room for a larger ball.
 */
const BALL_RADIUS = 58;

/** How the cartoon draws the hairstyles of the portraits. */
const CUTS: Record<Hairstyle, Looks['hairstyle']> = {
  theCaesar: 'crop',
  theCaesarAndSidePart: 'crop',
  shortRound: 'crop',
  frizzle: 'quiff',
  shortWaved: 'quiff',
  dreads01: 'curls',
  shortCurly: 'curls',
  shaggyMullet: 'bob',
  bob: 'bob',
  longButNotTooLong: 'bob',
  straight02: 'long',
  curvy: 'long',
  froBand: 'afro',
  bun: 'bun',
};

/** With its shade, which is that much darker in red, green and blue. */
const toned = (lit: string, ...darker: [number, number, number]): Tone => {
  // Each channel has its own factor: skin keeps 84 percent of its red but 66 of its blue, so the
  // shade is warmer as well as darker.
  const { r, g, b } = Color.fromHex(lit);
  return [lit, new Color(r * darker[0], g * darker[1], b * darker[2]).toHex()];
};

/**
 * A missing beard is passed on as it is. Apart from `moustacheMagnum`, any beard becomes 'full'.
 */
const looksOf = ({ skin, hair, hairstyle, beard }: Person): Looks => ({
  skin: toned(skin, 0.84, 0.68, 0.66),
  hair: toned(hair, 0.54, 0.46, 0.5),
  hairstyle: CUTS[hairstyle],
  beard: beard && (beard === 'moustacheMagnum' ? 'moustache' : 'full'),
});

const sheet = (...parts: string[]) => scene(FIGURE_SIZE.width, FIGURE_SIZE.height, ...parts);
const onBody = (...parts: string[]) => sheet(at(JOINTS.hips, ...parts));
const onBall = (...parts: string[]) => sheet(at(JOINTS.ball, ...parts));
/**
 * Flips about x 0, the middle of the hips, so it has to be used inside `onBody`.
 */
const onTheLeft = (part: string) => tag('g', { transform: 'scale(-1 1)' }, part);

/**
 * The skin goes first, so that the sleeve covers the upper arm.
 */
const arm = ({ skin }: Looks) => bareArm(skin) + sleeve(asPicture);

function neckAndHead(looks: Looks): string {
  const neck = solid(NECK, looks.skin, fill(oval(44, 30, 4, -250), looks.skin[1]), 6);
  // The neck is measured from the hips but handed over inside the head's group. The shift by -2
  // and 322 cancels the outer one and puts it back in its place.
  return at({ x: 2, y: -322 }, head(looks, at({ x: -2, y: 322 }, neck)));
}

/** The kit's mask, which lies over every one of the pictures. */
function kit(pattern: KitPattern): Picture {
  // The figure faces the viewer, so the pattern's order, left one first, fits as it stands.
  // Without `sleeves` both take the first colour.
  const [left, right] = pattern.sleeves ?? [FIRST, FIRST];
  // The layers follow the order of `whole`, so that the mask overlaps as the clothes do. The neck
  // comes last in black, which chooses none of the kit's colours.
  const svg = onBody(
    legwear(asMask),
    onTheLeft(sleeve(asMask, left)),
    sleeve(asMask, right),
    jersey(asMask, shirt(pattern, { x: -90, y: -232, width: 180, height: 240 })),
    fill(NECK, '#000000'),
  );
  // The channels choose colours, so lossy compression would let one kit colour bleed into another.
  return { svg, atlas: 'Kits', resolution: 0.5, lossless: true };
}

/** One for each face that a player can give himself. */
const perFace = (name: string, draw: (looks: Looks) => string) =>
  numbered(
    name,
    FACE_PORTRAITS.map((portrait) => onBody(draw(looksOf(PEOPLE[portrait])))),
    0,
  );

/** All of somebody in one picture, which only the pass game shows, and small. */
const whole = (looks: Looks): Picture => ({
  atlas: 'Whole',
  resolution: 0.5,
  svg: onBody(
    bareLegs(looks.skin),
    legwear(asPicture),
    onTheLeft(arm(looks)),
    arm(looks),
    jersey(asPicture),
    neckAndHead(looks),
  ),
});

/**
 * Legwear and jersey need one picture each, as their colour comes from the mask. The parts of a
 * face start at number 0.
 */
export default {
  ...Object.fromEntries(Object.entries(PEOPLE).map(([id, person]) => [`Player_${id}`, whole(looksOf(person))])),
  Legwear: onBody(legwear(asPicture)),
  Jersey: onBody(jersey(asPicture)),
  ...perFace('Legs', ({ skin }) => bareLegs(skin)),
  ...perFace('LeftArm', (looks) => onTheLeft(arm(looks))),
  ...perFace('RightArm', arm),
  ...perFace('Face', neckAndHead),
  Ball: onBall(fill(oval(BALL_RADIUS + 4), INK), at({ scale: BALL_RADIUS / 96 }, ball())),
  BallShading: onBall(radial(oval(BALL_RADIUS), [['#10265e00', 0.6], '#10265e66'], { cx: 0.62, cy: 0.36, r: 0.7 })),
  BallShadow: onBall(radial(oval(64, 14, 0, BALL_RADIUS), ['#000000aa', '#00000000'])),
  ...numbered('Kit', KIT_PATTERNS.map(kit)),
} satisfies Pictures;
