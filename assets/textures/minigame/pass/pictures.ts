/*
 * Draws the passing game's pictures: the frames of a spinning ball, a pin for team-mates and two
 * option panels that differ in colour alone.
 */
import { stretchy } from '#assets/drawing/box';
import { ball } from '#assets/drawing/motifs/ball';
import { BLUE, GOLD, lit, NIGHT, SILVER } from '#assets/drawing/motifs/tones';
import { oval } from '#assets/drawing/outlines';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import { at, bare, embossed, fill, icon, line, plump } from '#assets/drawing/paint';

/**
 * The frames pass shares from 0 to 10/11 to `ball`. The share 1 is left out, and dividing by this
 * count keeps the steps even if it changes.
 */
const SPIN_FRAMES = 11;

/**
 * Takes no width, because the panel is made to stretch.
 */
const option = (fill: string[], rim: string) =>
  stretchy({
    height: 96,
    radius: 30,
    fill,
    innerShadows: [{ spread: 5, color: rim }],
    shadows: [{ y: 8, blur: 12, color: '#00000077' }],
  });

/** A pin whose tip points down at a team-mate; a sign goes into its hollow. */
const pin =
  embossed(5, plump('M-30 50L0 90L30 50Z', 5, GOLD.shade), fill(oval(82, 82, 0, -14), lit(GOLD))) +
  at({ y: -14 }, fill(oval(64), [NIGHT.shade, NIGHT.light]), line(oval(64), 3, GOLD.deep));

export default {
  ...numbered(
    'Ball',
    Array.from({ length: SPIN_FRAMES }, (_, frame) => bare(128, ball(SILVER, BLUE, frame / SPIN_FRAMES))),
    0,
  ),
  Pin: icon(180, pin),
  Option: option(['#2c4f9e', '#13285c'], '#9cc4ff'),
  OptionGateShot: option(['#8a4fe0', '#43208f'], '#ffd257'),
} satisfies Pictures;
