import { emoji } from '#tools/art/emoji';
import type { Pictures } from '#tools/art/Picture';
import { svg, tag } from '#tools/art/svg';

const SIZE = 192;

/** Maps brightness to the shades of gold. */
function gilded(picture: string): string {
  const channel = (name: string, tableValues: string) => tag(`feFunc${name}`, { type: 'table', tableValues });
  const filter = tag(
    'filter',
    { id: 'gold', 'color-interpolation-filters': 'sRGB' },
    tag('feColorMatrix', { type: 'saturate', values: 0 }),
    tag(
      'feComponentTransfer',
      {},
      channel('R', '0.35 0.62 0.9 1 1'),
      channel('G', '0.18 0.35 0.56 0.76 0.95'),
      channel('B', '0 0.02 0.08 0.2 0.62'),
    ),
  );
  return svg(SIZE, SIZE, filter, tag('g', { filter: 'url(#gold)' }, picture));
}

/** The shadow sets an icon off from any ground, a coin even from a gold button. */
function icon(picture: string): string {
  const shadow = tag('feDropShadow', { dx: 0, dy: 4, stdDeviation: 3, floodColor: '#1a0d00', floodOpacity: 0.6 });
  return svg(SIZE, SIZE, tag('filter', { id: 'shadow' }, shadow), tag('g', { filter: 'url(#shadow)' }, picture));
}

/** Numbered as `GoodsType`. */
export default {
  Goods_1: icon(emoji('glowing-star', SIZE)),
  Goods_2: icon(emoji('coin', SIZE)),
  Goods_3: icon(emoji('high-voltage', SIZE)),
  Goods_4: icon(emoji('goal-net', SIZE)),
  Goods_5: icon(emoji('running-shoe', SIZE)),
  Goods_6: icon(emoji('shield', SIZE)),
  Goods_7: icon(emoji('collision', SIZE)),
  Goods_8: icon(emoji('soccer-ball', SIZE)),
  Goods_9: icon(gilded(emoji('running-shoe', SIZE))),
  Goods_10: icon(emoji('flexed-biceps', SIZE)),
  Goods_11: icon(emoji('bullseye', SIZE)),
} satisfies Pictures;
