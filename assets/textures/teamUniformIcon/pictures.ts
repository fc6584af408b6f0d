/*
 * Draws one shirt icon for each entry of a table of prints: the print is filled red, cut to the
 * torso and handed to the shirt drawing with a white cloth and red tones.
 */
import { shirt } from '#assets/drawing/motifs/plays';
import { RED, SILVER } from '#assets/drawing/motifs/tones';
import { slab } from '#assets/drawing/outlines';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import { clipped, fill, icon, times } from '#assets/drawing/paint';

export const atlasName = 'TeamUniformIconAtlas';

/**
 * Silver moved up by one tone: its shine serves as light and its light as base, while the other
 * tones stay silver's.
 */
const WHITE_CLOTH = { ...SILVER, light: SILVER.shine, base: SILVER.light };
const TORSO = 'M-59 -90H59L54 -24V100H-54V-24Z';

/** Where a uniform has its second colour, in the order of the uniform numbers. */
const PRINTS = {
  plain: '',
  stripes: times(3, (i) => slab(18, 200, 0, 36 * (i - 1))),
  hoops: times(3, (i) => slab(120, 23, 0, 0, 46 * i - 34)),
  halves: slab(60, 200, 0, 30),
  sash: 'M30 -90L72 -70L-40 100L-80 76Z',
  centreStripe: slab(38, 200),
  chevron: 'M-60 -56L0 -14L60 -56V-22L0 20L-60 -22Z',
  quarters: slab(60, 100, 0, -30, -46) + slab(60, 100, 0, 30, 54),
  chestBand: slab(120, 40, 0, 0, -14),
};

/**
 * Object.values keeps the order in which the keys are written, so a print inserted between others
 * shifts the icons after it.
 */
export default numbered(
  'UniformIcon',
  Object.values(PRINTS).map((print) => icon(112, shirt(WHITE_CLOTH, clipped(TORSO, fill(print, RED.base)), RED))),
) satisfies Pictures;
