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

/** Numbered as `GoodsType`. */
export default {
  Goods_1: emoji('glowing-star', SIZE),
  Goods_2: emoji('coin', SIZE),
  Goods_3: emoji('high-voltage', SIZE),
  Goods_4: emoji('goal-net', SIZE),
  Goods_5: emoji('running-shoe', SIZE),
  Goods_6: emoji('shield', SIZE),
  Goods_7: emoji('collision', SIZE),
  Goods_8: emoji('soccer-ball', SIZE),
  Goods_9: gilded(emoji('running-shoe', SIZE)),
  Goods_10: emoji('flexed-biceps', SIZE),
  Goods_11: emoji('bullseye', SIZE),
} satisfies Pictures;
