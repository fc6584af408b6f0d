/*
 * Draws small signs for the team screens: an armband, a cone, an online light, the markers and
 * lines of a sequence of steps, and frames for items and swatches. States of the same element come
 * from one helper and differ in colours, sign or rim, so their shapes stay alike.
 */
import { box, stretchy } from '#assets/drawing/box';
import { caption } from '#assets/drawing/motifs/ornaments';
import { GOLD, GREEN, lit, NIGHT, ORANGE, STEEL, type Tones } from '#assets/drawing/motifs/tones';
import { oval, slab } from '#assets/drawing/outlines';
import type { Pictures } from '#assets/drawing/Picture';
import { at, bare, clipped, embossed, fill, icon, line, plump, scene } from '#assets/drawing/paint';

/**
 * Used both as the body and as the clip for the white stripe, which is drawn wider than the cone
 * and trimmed to its slanting sides.
 */
const CONE = 'M-14 -78H14L54 60H-54Z';
const TICK = line('M-38 4L-12 30L40 -28', 24, '#ffffff');

/**
 * `deep` colours the outer disc, of which a ring 14 wide stays visible around the face. Callers
 * replace that tone to change the ring; it is also handed on to `lit`.
 */
const bead = ({ deep, ...tones }: Tones, sign = '') =>
  fill(oval(98), deep) + embossed(8, fill(oval(84), lit({ deep, ...tones }))) + sign;

const stepLine = (color: string) => scene(160, 12, fill(slab(160, 12, 6), color));

/**
 * The parameter `fill` hides the imported function of that name; here it is a list of colours.
 */
const tile = (fill: string[], color: string, spread: number) =>
  stretchy({ height: 136, radius: 30, fill, innerShadows: [{ spread, color }] });

/**
 * The fill is the same in both states, so only the rim tells a selected swatch: 7 wide instead of
 * 3, and golden.
 */
const swatchFrame = (color: string, spread: number) =>
  box({ width: 96, height: 96, radius: 30, fill: ['#061030'], innerShadows: [{ spread, color }] });

export default {
  /** The armband. */
  Captain: icon(96, embossed(8, fill(slab(196, 150, 40), lit(GOLD))), at({ y: -2 }, caption('C', 150, GOLD.deep))),
  /** A training cone. */
  Trainee: icon(
    96,
    embossed(
      7,
      plump(CONE, 8, lit(ORANGE)),
      clipped(CONE, fill(slab(120, 34, 0, 0, -8), '#ffffff')),
      fill(slab(170, 28, 14, 0, 76), ORANGE.shade),
    ),
  ),
  Online: bare(40, bead({ ...GREEN, deep: NIGHT.deep })),

  StepAhead: bare(64, at({ scale: 0.72 }, bead({ ...NIGHT, deep: STEEL.shade }))),
  StepCurrent: bare(64, bead(GOLD, fill(oval(30), GOLD.deep))),
  StepDone: bare(64, bead(GREEN, TICK)),
  LineAhead: stepLine(STEEL.shade),
  LineCurrent: stepLine(STEEL.base),
  LineDone: stepLine(GREEN.base),

  Item: tile(['#0a1a45'], '#ffffff1f', 4),
  ItemSelected: tile(['#4f8dff', '#2353b8'], GOLD.light, 7),
  Swatch: swatchFrame('#ffffff40', 3),
  SwatchSelected: swatchFrame(GOLD.light, 7),
} satisfies Pictures;
