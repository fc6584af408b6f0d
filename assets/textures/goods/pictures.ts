import { GOODS } from '#tools/art/motifs/goods';
import type { Pictures } from '#tools/art/Picture';
import { icon } from '#tools/art/paint';

export default Object.fromEntries(
  Object.entries(GOODS).map(([type, motif]) => [`Goods_${type}`, icon(192, motif)]),
) satisfies Pictures;
