/*
 * Composes the vector pictures of a shooting minigame and exports them as one record keyed by
 * picture name. The helpers return markup strings or finished scenes, and the export gives the
 * strings their size through `icon` or `bare`. Strings are joined in painting order, so what comes
 * later lies on top. Colours enter as `Tones`, which lets one helper serve several entries.
 */
import { box } from '#assets/drawing/box';
import { lettering } from '#assets/drawing/lettering';
import { ball } from '#assets/drawing/motifs/ball';
import { glove } from '#assets/drawing/motifs/glove';
import { glow } from '#assets/drawing/motifs/ornaments';
import { BLUE, GOLD, GREEN, gleaming, lit, NIGHT, ORANGE, RED, SILVER, type Tones } from '#assets/drawing/motifs/tones';
import { oval, slab } from '#assets/drawing/outlines';
import { insets, type Pictures } from '#assets/drawing/Picture';
import {
  ACROSS,
  at,
  bare,
  embossed,
  fill,
  icon,
  line,
  mirrored,
  plump,
  radial,
  scene,
  shadowed,
  times,
} from '#assets/drawing/paint';
import { tag } from '#assets/drawing/svg';

/** Open in the middle, so that the keeper shows through. */
const reticle = (tones: Tones, glass: string) =>
  radial(oval(78), [`${glass}22`, `${glass}bb`]) +
  line(oval(78), 17, NIGHT.deep) +
  line(oval(78), 11, lit(tones)) +
  line(oval(44), 5, '#ffffff') +
  times(4, (i) => at({ angle: 90 * i }, line('M0 -92V-60', 15, NIGHT.deep), line('M0 -92V-60', 9, '#ffffff'))) +
  plump(oval(10), 3, '#ffffff') +
  fill(oval(10), RED.base);

/**
 * Discs can be stacked to make rings: `DayToCome` uses radii 90, 70, 48 and 28, so each one leaves
 * a rim of the one beneath.
 */
const disc = (tones: Tones, radius = 96) => embossed(14, fill(oval(radius), lit(tones)));
const tick = line('M-42 4L-12 34L44 -30', 24, '#ffffff');
const cross = line('M-34 -34L34 34M34 -34L-34 34', 24, '#ffffff');

/**
 * The face of radius 81 over the rim of 90 leaves 9 units of rim in sight.
 */
const rewardFrame = (rim: Tones, face: Tones) =>
  shadowed(3, fill(oval(90), gleaming(rim))) + radial(oval(81), [face.light, face.base, face.deep]);

/** A band that runs out to both sides. */
const banner = ({ light, base }: Tones) => {
  // Appends two hex digits of alpha, so the colour must be written as #rrggbb. The middle is
  // opaque and both ends vanish.
  const fading = (color: string) => [`${color}00`, `${color}f0`, color, `${color}f0`, `${color}00`];
  // Each edge is 3 high and centred at 30.5, so it covers 29 to 32: one unit over the band, and
  // out to the edge of the 64 high scene.
  const edges = slab(520, 3, 0, 0, -30.5) + slab(520, 3, 0, 0, 30.5);
  return scene(520, 64, fill(slab(520, 60), fading(base), ACROSS), fill(edges, fading(light), ACROSS));
};

function call(word: string, sign: string, edge: string): string {
  const d = lettering(word, { size: 112, italic: true, letterSpacing: 3, x: 62, y: 37 });
  // The outline is painted twice, the lower copy 6 units down, which gives the letters their
  // thickness. The white fill comes last.
  const words = at({ y: 6 }, plump(d, 5, edge)) + plump(d, 5, edge) + fill(d, '#ffffff');
  // The sign moves left by 24 for each letter to make room: 'SHOOT!' puts it at -184, 'SAVE!' at
  // -160.
  return scene(520, 150, at({ x: -40 - word.length * 24, scale: 0.58 }, shadowed(6, sign)), words);
}

const zone = (tones: Tones) =>
  box({
    width: 64,
    height: 64,
    radius: 14,
    fill: lit(tones),
    innerShadows: [{ color: '#ffffff88', y: 4 }],
    slice: insets(0, 18),
  });

/**
 * Only the right arrow is given; `mirrored` adds the left one.
 */
const arrows = mirrored(plump('M24 -26L58 0L24 26Z', 5, GOLD.deep));

export default {
  Target: icon(288, reticle(GOLD, NIGHT.deep)),
  Marker: icon(176, reticle(SILVER, '#ff2a1a')),
  Glove: bare(288, glow(BLUE.light), at({ scale: 0.8 }, shadowed(5, glove()))),
  /** Lies over a square picture and leaves a round one. */
  Porthole: scene(180, 180, tag('path', { d: slab(180, 180, 34) + oval(75), fill: NIGHT.shade, fillRule: 'evenodd' })),
  /** Dark at the lower edge. */
  Shade: { svg: scene(8, 256, fill(slab(8, 256), ['#040a1c00', '#040a1c99', '#040a1ce6'])), lossless: true },

  RewardPlain: bare(256, rewardFrame(SILVER, NIGHT)),
  RewardSelected: bare(256, glow(GOLD.light), rewardFrame(GOLD, BLUE)),
  DayToCome: icon(112, disc(SILVER, 90), disc(RED, 70), fill(oval(48), '#ffffff'), disc(GOLD, 28)),
  DayPast: icon(112, disc(GREEN, 88), tick),

  DotNeutral: icon(64, disc(SILVER, 76)),
  DotWon: icon(64, disc(GREEN), tick),
  DotLost: icon(64, disc(RED), cross),
  StrikerBanner: banner(ORANGE),
  KeeperBanner: banner(BLUE),
  StrikerCall: call('SHOOT!', ball(), ORANGE.deep),
  KeeperCall: call('SAVE!', glove(), BLUE.deep),
  HitZone: zone(BLUE),
  ExtraHitZone: zone(GREEN),
  Crosshair: scene(
    72,
    150,
    shadowed(
      3,
      fill(slab(40, 130), '#00000000'),
      line('M0 -44V44', 8, '#ffffff'),
      plump('M0 -38L20 -62H-20ZM0 38L20 62H-20Z', 4, GOLD.light),
    ),
  ),
  Handle: icon(176, disc(GOLD), arrows),
} satisfies Pictures;
