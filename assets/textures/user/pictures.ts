/*
 * Draws a golden ring with a small tilted crown at its upper left, to lie around a portrait.
 */
import { crown } from '#assets/drawing/motifs/ornaments';
import { GOLD, gleaming } from '#assets/drawing/motifs/tones';
import { oval } from '#assets/drawing/outlines';
import { insets, type Pictures } from '#assets/drawing/Picture';
import { at, embossed, line, SLANTED, scene, shadowed } from '#assets/drawing/paint';

const RING = oval(96);

/**
 * An overhang of 30 on each side leaves 200 of the 260; the ring's bright band, 96 + 8 = 104 from
 * the middle, reaches 4 beyond that box.
 */
export default {
  /** Its box is that of the portrait; the crown stands out of it. */
  Premium: {
    svg: scene(
      260,
      260,
      shadowed(3, line(RING, 21, GOLD.deep)),
      embossed(3, line(RING, 16, gleaming(GOLD), SLANTED)),
      at({ x: -58, y: -90, scale: 0.4, angle: -32 }, shadowed(8, crown(GOLD))),
    ),
    overhang: insets(30),
  },
} satisfies Pictures;
