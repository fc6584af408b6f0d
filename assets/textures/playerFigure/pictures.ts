import { ball } from '#assets/drawing/motifs/ball';
import { oval } from '#assets/drawing/outlines';
import { numbered, type Picture, type Pictures } from '#assets/drawing/Picture';
import { at, fill, radial, scene } from '#assets/drawing/paint';
import { tag } from '#assets/drawing/svg';
import { head, type Looks } from '../loading/head';
import { INK, solid } from '../loading/shapes';
import { FIRST, KIT_PATTERNS, type KitPattern, shirt } from '../playerMasks/patterns';
import { asMask, asPicture, bareArm, bareLegs, jersey, legwear, NECK, sleeve } from './body';
import { FIGURE_SIZE, JOINTS } from './layout';

const BALL_RADIUS = 58;

/** By face number. */
const LOOKS: Looks[] = [
  { skin: ['#f7bd8f', '#cf7f5a'], hair: ['#6b3a1e', '#35190f'], hairstyle: 'quiff' },
  { skin: ['#a9683f', '#6b3722'], hair: ['#33262e', '#120c18'], hairstyle: 'curls' },
  { skin: ['#ffd2b0', '#dd9270'], hair: ['#ffb43c', '#b85c14'], hairstyle: 'ponytail' },
  { skin: ['#dc9c68', '#a8623c'], hair: ['#3a2a26', '#17100f'], hairstyle: 'crop', bearded: true },
  { skin: ['#8d5636', '#57301e'], hair: ['#2c2230', '#100a16'], hairstyle: 'bun' },
  { skin: ['#ffd9bd', '#e09a7a'], hair: ['#e0601f', '#93300f'], hairstyle: 'quiff', bearded: true },
];

const sheet = (...parts: string[]) => scene(FIGURE_SIZE.width, FIGURE_SIZE.height, ...parts);
const onBody = (...parts: string[]) => sheet(at(JOINTS.hips, ...parts));
const onBall = (...parts: string[]) => sheet(at(JOINTS.ball, ...parts));
const onTheLeft = (part: string) => tag('g', { transform: 'scale(-1 1)' }, part);

const arm = ({ skin }: Looks) => bareArm(skin) + sleeve(asPicture);

const neckAndHead = (looks: Looks) =>
  solid(NECK, looks.skin, fill(oval(44, 30, 4, -250), looks.skin[1]), 6) + at({ x: 2, y: -322 }, head(looks));

/** The kit's mask, which lies over every one of the pictures. */
function kit(pattern: KitPattern): Picture {
  const [left, right] = pattern.sleeves ?? [FIRST, FIRST];
  const svg = onBody(
    legwear(asMask),
    onTheLeft(sleeve(asMask, left)),
    sleeve(asMask, right),
    jersey(asMask, shirt(pattern, { x: -90, y: -232, width: 180, height: 240 })),
    fill(NECK, '#000000'),
  );
  return { svg, atlas: 'Kits', resolution: 0.5, lossless: true };
}

const perFace = (name: string, draw: (looks: Looks) => string) =>
  numbered(
    name,
    LOOKS.map((looks) => onBody(draw(looks))),
    0,
  );

const [first] = LOOKS;

export default {
  /** All of him in one picture, which only the pass game shows. */
  Player: {
    atlas: 'Whole',
    svg: onBody(
      bareLegs(first.skin),
      legwear(asPicture),
      onTheLeft(arm(first)),
      arm(first),
      jersey(asPicture),
      neckAndHead(first),
    ),
  },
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
