/**
 * The layers of an emblem, all around one middle: a mask cuts out the ground, the pattern and the symbol, which are
 * white to be tinted; the frame lies over them and brings the light and the shade.
 */
import { cutStar } from '#assets/drawing/motifs/ornaments';
import { GOLD, gleaming, NIGHT, SILVER, type Tones } from '#assets/drawing/motifs/tones';
import { oval, slab, star, wedges } from '#assets/drawing/outlines';
import { coarse, numbered, type Pictures } from '#assets/drawing/Picture';
import {
  at,
  clipped,
  embossed,
  faded,
  fill,
  line,
  mirrored,
  plump,
  SLANTED,
  scattered,
  scene,
  shadowed,
  times,
} from '#assets/drawing/paint';
import { silhouette } from '#assets/drawing/silhouette';
import { blurred } from '#assets/drawing/svg';

const SIZE = 256;
const SYMBOL_SIZE = 148;
const WHITE = '#ffffff';

/** `top` is the y of the outline's middle top, where a golden frame wears its stars. */
const SHAPES = [
  { outline: 'M-11 -108Q0 -119 11 -108L108 -11Q119 0 108 11L11 108Q0 119 -11 108L-108 11Q-119 0 -108 -11Z', top: -102 },
  { outline: 'M0 -111Q44 -92 96 -92V-6Q96 74 0 112Q-96 74 -96 -6V-92Q-44 -92 0 -111Z', top: -103 },
  { outline: oval(108), top: -103 },
  {
    outline:
      'M0 -108Q38 -88 72 -108L102 -76Q84 -52 94 -12Q110 74 0 112Q-110 74 -94 -12Q-84 -52 -102 -76L-72 -108Q-38 -88 0 -108Z',
    top: -101,
  },
  { outline: 'M-72 -104H72L94 -82V56L0 112L-94 56V-82Z', top: -103 },
];

function frame(outline: string, metal: Tones, rim: number, ornament = ''): string {
  const glass = clipped(
    outline,
    fill(slab(SIZE, SIZE), [
      ['#ffffff22', 0],
      ['#ffffff00', 0.5],
      ['#050b2200', 0.5],
      ['#050b2255', 1],
    ]),
    fill('M-128 -128H128V-70Q10 -56 -128 10Z', '#ffffff1f'),
    blurred(8, at({ y: 3 }, line(outline, rim + 12, '#050b2288'))),
  );
  const edge =
    shadowed(3, line(outline, rim + 5, metal.deep)) + embossed(2, line(outline, rim, gleaming(metal), SLANTED));
  return scene(SIZE, SIZE, glass, edge, ornament);
}

function goldenFrame({ outline, top }: (typeof SHAPES)[number]): string {
  const badge = plump(star(94), 16, GOLD.deep) + cutStar(GOLD);
  const stars = mirrored(scattered(badge, [31, top + 8, 0.15, 14])) + scattered(badge, [0, top, 0.22]);
  return frame(outline, GOLD, 15, line(outline, 1.6, `${GOLD.deep}77`) + shadowed(2, stars));
}

const band = (width: number, angle = 0, x = 0) => at({ angle }, fill(slab(width, 2 * SIZE, 0, x), WHITE));
const stripes = (width: number, angle = 0) => times(11, (i) => band(width, angle, (i - 5) * 2 * width));
const chevron = (y: number, depth: number) =>
  fill(`M-130 ${y - 90}L0 ${y}L130 ${y - 90}v${depth}l-130 90l-130 -90Z`, WHITE);
const checks = (side: number, count: number) =>
  times(count * count, (i) => {
    const [column, row] = [i % count, Math.floor(i / count)];
    const middle = (index: number) => (index - (count - 1) / 2) * side;
    return (column + row) % 2 ? '' : fill(slab(side, side, 0, middle(column), middle(row)), WHITE);
  });
const wave = (y: number) => line(`M-160 ${y}q20 -20 40 0${'t40 0'.repeat(7)}`, 20, WHITE);

const PATTERNS = [
  stripes(SIZE / 7),
  band(128, 0, 64),
  band(76, 45),
  stripes(SIZE / 7, 90),
  checks(128, 2),
  chevron(30, 60),
  band(52) + band(52, 90),
  fill(wedges(8, 200), WHITE),
  checks(43, 6),
  stripes(26, 45),
  band(84),
  band(44, 45) + band(44, -45),
  at({ angle: 45 }, checks(42, 9)),
  times(6, (i) => wave(46 * i - 115)),
  times(5, (i) => chevron(64 * i - 80, 30)),
];

/** Draws itself in one colour, grown by so much on every side. */
type Sign = (grow: number, color: string) => string;

const shape =
  (name: string): Sign =>
  (grow, color) =>
    silhouette(name, (d) => (grow ? plump(d, grow * 2.56, color) : fill(d, color)));
const own =
  (d: string): Sign =>
  (grow, color) =>
    plump(d, grow + 3, color);

/** The patches are holes in its outline, so it needs a whole disc behind it. */
const football: Sign = (grow, color) => (grow ? plump(oval(88), grow, color) : shape('soccer-ball')(0, color));

const SYMBOLS = [
  football,
  own(star(92)),
  shape('lion'),
  shape('eagle-emblem'),
  own('M26 -92L-58 14H-8L-26 92L58 -22H8Z'),
  shape('wolf-head'),
  shape('crown'),
  shape('anchor'),
  shape('spartan-helmet'),
  shape('griffin-symbol'),
  shape('tiger-head'),
  shape('fleur-de-lys'),
  shape('white-tower'),
  shape('flame'),
  shape('horse-head'),
  shape('rooster'),
];

/** The dark edge survives any tint, and keeps a symbol apart from a pattern of its own colour. */
const symbol = (draw: Sign) =>
  scene(
    SYMBOL_SIZE,
    SYMBOL_SIZE,
    at({ scale: 0.64 }, shadowed(4, faded(0.88, draw(8, NIGHT.deep))), embossed(2.5, draw(0, WHITE))),
  );

export default {
  ...numbered('Frame', [...SHAPES.map(({ outline }) => frame(outline, SILVER, 11)), ...SHAPES.map(goldenFrame)]),
  ...numbered(
    'FrameMask',
    SHAPES.map(({ outline }) => coarse(0.75, scene(SIZE, SIZE, fill(outline, WHITE)))),
  ),
  ...numbered(
    'Pattern',
    PATTERNS.map((pattern) => coarse(0.75, scene(SIZE, SIZE, pattern))),
  ),
  ...numbered('Symbol', SYMBOLS.map(symbol)),
} satisfies Pictures;
