/*
 * Draws 28 trophies, seven designs in four metals. A `Design` turns a metal and an accent into
 * markup, built from shared pieces such as `stem`, `ring` and `medallion`. `trophy` sets it on a
 * plinth that bears the place, and adds sparkles for the first. The export walks through
 * `COMPETITIONS` and `METALS`, so positions in these two arrays decide which picture gets which
 * name.
 */
import { lettering } from '#assets/drawing/lettering';
import { ball } from '#assets/drawing/motifs/ball';
import { crown, cutStar, sparkles, wings } from '#assets/drawing/motifs/ornaments';
import {
  BLUE,
  BRONZE,
  GOLD,
  GREEN,
  gleaming,
  lit,
  NIGHT,
  ORANGE,
  PURPLE,
  polished,
  RED,
  SILVER,
  STEEL,
  TEAL,
  type Tones,
} from '#assets/drawing/motifs/tones';
import { oval, polar, slab, star } from '#assets/drawing/outlines';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import {
  ACROSS,
  at,
  clipped,
  embossed,
  fill,
  line,
  mirrored,
  plump,
  radial,
  SLANTED,
  scene,
  shadowed,
  times,
} from '#assets/drawing/paint';

export const atlasName = 'PlayerTrophyAtlas';

/** By place; 0 stands for every place after the third. */
const METALS = [STEEL, GOLD, SILVER, BRONZE];

/** What stands on the plinth, between y -170 and 110. The accent is the colour of the competition. */
type Design = (metal: Tones, accent: Tones) => string;

/**
 * The gradient runs sideways, which makes a flat outline look round, as if turned on a lathe.
 */
const turned = (d: string, metal: Tones) => embossed(2.5, fill(d, polished(metal), ACROSS));
/**
 * Half the height as corner radius gives round ends: 6.5 for the usual 13.
 */
const ring = (width: number, y: number, metal: Tones, height = 13) =>
  shadowed(1.5, turned(slab(width, height, height / 2, 0, y), metal));
/**
 * Takes the right handle only and mirrors it. The cups paint their handles first, so that the body
 * covers the ends.
 */
const handles = (d: string, metal: Tones, width = 13) => embossed(3, mirrored(line(d, width, lit(metal))));
/**
 * The foot stays at y 110 whatever `top` is, and the collar sits 10 below `top`. Whatever is
 * painted over it should reach a little below `top` to hide the cut: the crowned cup ends at 44
 * over a stem from 38.
 */
const stem = (top: number, metal: Tones) =>
  turned(`M-15 ${top}H15Q6 84 46 100V110H-46V100Q-6 84 -15 ${top}Z`, metal) +
  ring(44, top + 10, metal) +
  ring(104, 104, metal);
/**
 * The second set of tones is one step darker, base becoming shade and shade becoming deep, so that
 * the ball's two parts differ within one metal.
 */
const metalBall = (metal: Tones) => ball(metal, { ...metal, base: metal.shade, shade: metal.deep });

/** An enamel disc with a sign on it. */
const medallion = (y: number, radius: number, metal: Tones, accent: Tones, sign = cutStar(metal)) =>
  at(
    { y, scale: radius / 100 },
    shadowed(6, fill(oval(100), gleaming(metal), SLANTED)),
    fill(oval(84), [accent.deep, accent.shade, accent.base]),
    at({ scale: 0.68 }, sign),
  );

/**
 * The accent ribbons lie over the handles but under the bowl. The medallion of radius 36 is scaled
 * by 0.36, so its enamel of 84 comes out at about 30.
 */
const crownedCup: Design = (metal, accent) =>
  handles('M56 -76Q116 -100 106 -44Q98 -4 44 10', metal) +
  embossed(2, mirrored(fill('M98 -52L114 -56Q108 10 124 62L108 52L98 68Q90 0 98 -52Z', lit(accent)))) +
  stem(38, metal) +
  at({ y: -128, scale: 0.56 }, crown(metal)) +
  turned('M-66 -88H66Q72 30 0 44Q-72 30 -66 -88Z', metal) +
  ring(146, -88, metal) +
  medallion(-28, 36, metal, accent);

/**
 * The ten blank medallions are centred 78 out with radius 12, so they fill 66 to 90, between the
 * inner disc of 62 and the line at 94.
 */
const salver: Design = (metal, accent) =>
  stem(56, metal) +
  at(
    { y: -42 },
    shadowed(3, embossed(4, plump(star(108, 101, 20), 6, gleaming(metal), SLANTED))),
    line(oval(94), 2, metal.shade),
    times(10, (i) => `<g transform="translate(${polar(78, i / 10)})">${medallion(0, 12, metal, accent, '')}</g>`),
    fill(oval(62), [metal.deep, metal.shine], SLANTED),
    fill(oval(57), [accent.deep, accent.base]),
    at({ scale: 0.47 }, shadowed(6, metalBall(metal))),
  );

const earedCup: Design = (metal, accent) =>
  handles('M40 -112Q70 -172 102 -152Q132 -122 88 -50Q70 -20 50 6', metal, 12) +
  stem(54, metal) +
  turned('M-48 -122H48Q30 -94 52 -72Q88 -26 18 60H-18Q-88 -26 -52 -72Q-30 -94 -48 -122Z', metal) +
  ring(108, -122, metal) +
  ring(92, -86, accent, 10) +
  medallion(-26, 33, metal, accent);

/**
 * The five stars stand at x -62, -31, 0, 31 and 62, inside the accent band that runs from y -54 to
 * -26.
 */
const starredChalice: Design = (metal, accent) =>
  handles('M74 -48H116L104 -8L56 16', metal, 11) +
  stem(36, metal) +
  turned('M-76 -62Q-60 -96 -12 -102L-6 -120H6L12 -102Q60 -96 76 -62Z', metal) +
  at({ y: -134, scale: 0.38 }, shadowed(5, cutStar(metal))) +
  turned('M-88 -60H88Q84 32 0 42Q-84 32 -88 -60Z', metal) +
  mirrored(line('M14 -18Q14 16 6 34M40 -18Q38 12 20 32M64 -18Q56 12 34 28', 3, `${metal.deep}66`)) +
  turned('M-87 -54H87L82 -26H-82Z', accent) +
  times(5, (i) => at({ x: 31 * (i - 2), y: -39 }, fill(star(10), metal.shine))) +
  ring(188, -60, metal);

const flutedVase: Design = (metal, accent) => {
  // Serves both as the painted shape and as the clip, so that the grooves and the accent chevron,
  // which is drawn too wide, end at the vase's edge.
  const body = 'M-72 -150H72Q40 -40 20 70H-20Q-40 -40 -72 -150Z';
  return (
    stem(62, metal) +
    turned(body, metal) +
    clipped(
      body,
      mirrored(line('M14 -150L4 70M44 -150Q24 -40 12 70', 2.5, `${metal.deep}55`)),
      turned('M-70 -128L0 -96L70 -128V-100L0 -68L-70 -100Z', accent),
    ) +
    ring(158, -152, metal) +
    medallion(-72, 32, metal, accent, metalBall(metal))
  );
};

/**
 * Has no stem: the disc ends at y 50, and the bolt, painted after the foot ring, reaches down to
 * 96 and joins the two. The disc gets no sign, as the bolt lies over it.
 */
const boltAndBall: Design = (metal, accent) =>
  medallion(-34, 84, metal, accent, '') +
  ring(104, 104, metal) +
  shadowed(4, embossed(5, plump('M46 -160L-66 -10H-12L-22 96L72 -64H16Z', 5, gleaming(metal), SLANTED))) +
  at({ x: 42, y: 62, scale: 0.4 }, shadowed(6, metalBall(metal)));

/**
 * Measured from the middle of the globe, whose radius is 62; `wingedGlobe` clips them to it.
 */
const CONTINENTS =
  'M-62 -30Q-44 -58 -16 -50Q-8 -38 -24 -28Q-22 -14 -36 -10Q-12 -6 -10 12Q-16 34 -28 50Q-38 30 -38 12Q-56 -4 -62 -30Z' +
  'M8 -52Q40 -62 62 -26Q56 -8 44 -14Q52 6 40 20Q36 42 24 42Q16 24 18 8Q-2 4 4 -16Q18 -22 22 -26Q4 -34 8 -52Z';

/**
 * The wings go first, behind everything. The globe spans y -164 to -40 and overlaps the cup, whose
 * rim is at -62.
 */
const wingedGlobe: Design = (metal, accent) =>
  at({ y: -44, scale: 1.22 }, wings(metal, 4)) +
  turned('M-50 -62H50Q6 30 40 104H-40Q-6 30 -50 -62Z', metal) +
  ring(66, 72, accent, 10) +
  ring(104, 104, metal) +
  at(
    { y: -102 },
    shadowed(3, radial(oval(62), [accent.light, accent.base, accent.deep], { cx: 0.36, cy: 0.3, r: 0.8 })),
    clipped(oval(62), embossed(2, fill(CONTINENTS, [metal.shine, metal.light, metal.base], SLANTED))),
    embossed(2, line(oval(62), 5, gleaming(metal), SLANTED)),
  );

function plinth(place: number, accent: Tones): string {
  // `place` is an index into `METALS`, so it must lie between 0 and 3.
  const metal = METALS[place];
  // Place 0 is falsy and gets a star, since it stands for many places; the others show their
  // number.
  const sign = place ? lettering(String(place), { size: 36, y: 12.5 }) : star(12);
  // The plinth starts just below the design's foot at 110 and ends at 168.5, inside the scene's
  // lower edge at 176.
  return (
    embossed(3, plump('M-62 114H62L70 156H-70Z', 4, [NIGHT.shine, NIGHT.light, NIGHT.base], SLANTED)) +
    embossed(2.5, fill(slab(164, 13, 5, 0, 162), lit(accent))) +
    at({ y: 133 }, shadowed(1.5, fill(slab(64, 34, 6), gleaming(metal), SLANTED)), fill(sign, metal.deep))
  );
}

/** In the order of `MatchType`, from the league to the world cup. */
const COMPETITIONS: [Design, Tones][] = [
  [crownedCup, BLUE],
  [salver, GREEN],
  [earedCup, PURPLE],
  [starredChalice, RED],
  [flutedVase, TEAL],
  [boltAndBall, ORANGE],
  [wingedGlobe, BLUE],
];

function trophy(design: Design, accent: Tones, place: number): string {
  const shine = place === 1 ? sparkles([-52, -84, 0.2], [50, 0, 0.12]) : '';
  // The sparkles stay outside the shadowed group, so they cast no shadow.
  return scene(264, 352, shadowed(3, design(METALS[place], accent), plinth(place, accent)), shine);
}

/**
 * Merges the seven records into one. The names count competitions from 1 but places from 0.
 */
export default Object.assign(
  {},
  ...COMPETITIONS.map(([design, accent], index) =>
    numbered(
      `Trophy_${index + 1}`,
      METALS.map((_, place) => trophy(design, accent, place)),
      0,
    ),
  ),
) as Pictures;
