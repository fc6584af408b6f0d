/*
 * Composes both sides of a card around the origin from the same two slabs, an embossed border and
 * a smaller field. Whatever fills the field is clipped to it, and a line along its edge then
 * covers the cut. The sign goes on last, with its own shadow.
 */
import { slab } from '../outlines';
import { at, clipped, embossed, faded, fill, line, radial, SLANTED, shadowed, times } from '../paint';
import { rays } from './ornaments';
import { gleaming, lit, type Tones } from './tones';

/** Cards are larger than other motifs: this is their size on the slot. */
export const CARD = { width: 240, height: 312 };

/**
 * Two less than the card each way, which leaves a margin of 1 on every side.
 */
const BORDER = slab(CARD.width - 2, CARD.height - 2, 30);
const FIELD = slab(CARD.width - 28, CARD.height - 28, 18);

export const cardFace = (
  border: Tones,
  sign: string,
  { paper = ['#ffffff', border.shine], light = border.light } = {},
) =>
  embossed(3, fill(BORDER, lit(border))) +
  clipped(FIELD, radial(FIELD, paper, { r: 0.7 }), faded(0.4, rays(light, 210))) +
  line(FIELD, 2, `${border.shade}aa`) +
  at({ scale: 0.92 }, shadowed(5, sign));

export function cardBack(cloth: Tones, metal: Tones, sign: string): string {
  // Each step draws a cross 300 wide, the first from x = -430 to -130, the last from 130 to 430.
  const lattice = times(15, (i) => `M${40 * i - 430} -150l300 300m0 -300l-300 300`);
  const lozenge = 'M0 -108L84 0L0 108L-84 0Z';
  return (
    embossed(3, fill(BORDER, gleaming(metal), SLANTED)) +
    clipped(FIELD, radial(FIELD, [cloth.base, cloth.deep], { r: 0.75 }), line(lattice, 2.5, `${cloth.light}44`)) +
    line(FIELD, 2, metal.deep) +
    shadowed(3, fill(lozenge, [cloth.deep, cloth.shade]), line(lozenge, 7, gleaming(metal), SLANTED)) +
    at({ scale: 0.5 }, shadowed(8, sign))
  );
}
