/*
 * Turns each motif in GOODS into an icon of 192, named by its key there.
 */
import { GOODS } from '#assets/drawing/motifs/goods';
import type { Pictures } from '#assets/drawing/Picture';
import { icon } from '#assets/drawing/paint';

export default Object.fromEntries(
  Object.entries(GOODS).map(([type, motif]) => [`Goods_${type}`, icon(192, motif)]),
) satisfies Pictures;
