import { lettering } from '#assets/drawing/lettering';
import { several } from '#assets/drawing/motifs/goods';
import { glow, rays, sparkles } from '#assets/drawing/motifs/ornaments';
import { BLUE, GOLD, GREEN, PURPLE, type Tones } from '#assets/drawing/motifs/tones';
import { slab, star } from '#assets/drawing/outlines';
import type { Picture, Pictures } from '#assets/drawing/Picture';
import { at, clipped, faded, fill, line, scene, shadowed } from '#assets/drawing/paint';
import { GoodsType } from '#game/constants/score/GoodsType';

const figure = (text: string, size: number, color = '#fff') => {
  const letters = lettering(text, { size, weight: 900 });
  return shadowed(size / 20, line(letters, size / 7, '#14103a'), fill(letters, color));
};

/** Stands for the title in the pictures that serve every language. */
const stars = [-1, 0, 1]
  .map((place) => {
    const outline = star(place ? 50 : 68);
    return at({ x: place * 150 }, shadowed(6, line(outline, 16, '#14103a'), fill(outline, GOLD.light)));
  })
  .join('');

function card(
  width: number,
  height: number,
  { light, base, shade, deep }: Tones,
  shine: object,
  ...content: string[]
): Picture {
  const outline = slab(width - 6, height - 6, 42);
  // The rasteriser cuts off a layer that reaches much further than the picture is high.
  const reach = Math.min(0.6 * width, 1.4 * height);
  const burst = at(shine, faded(0.5, glow(light, height / 2), rays(light, reach)));
  const svg = scene(
    width,
    height,
    fill(outline, [base, shade, deep]),
    clipped(outline, burst),
    line(outline, 6, GOLD.base),
    ...content,
  );
  return { svg, standalone: 'picture', lossless: true };
}

/** The lower right of the banner and the foot of the popup stay free for the buy button. */
function offer(energy: number, gold: number, tones: Tones, title: string): Pictures {
  const heaps = [-1, 1].map((side) => ({
    side,
    goods: side < 0 ? GoodsType.STAMINA : GoodsType.GOLD,
    amount: `${side < 0 ? energy : gold}`,
  }));
  const heap = (goods: GoodsType) => shadowed(6, several(goods, 3));
  const contents = [
    ...heaps.map(({ side, goods, amount }) =>
      at({ x: side * 225 }, at({ y: -50, scale: 1.7 }, heap(goods)), at({ y: 230 }, figure(amount, 150))),
    ),
    figure('+', 190, GOLD.light),
    sparkles([-380, -200, 0.3], [370, -160, 0.22], [20, -230, 0.16]),
  ].join('');
  const name = `offer_${energy}_${gold}`;
  const banner = (...extra: string[]) =>
    card(1020, 300, tones, { x: -220 }, at({ x: -220, y: -12, scale: 0.54 }, contents), ...extra);
  const popup = (...extra: string[]) => card(940, 1000, tones, { y: -90 }, at({ y: -30 }, contents), ...extra);
  return {
    [name]: popup(at({ y: -380 }, stars)),
    [`${name}_en`]: popup(at({ y: -345 }, figure(title, 120, GOLD.light))),
    [`${name}_banner`]: banner(at({ x: 280, y: -62, scale: 0.62 }, stars)),
    [`${name}_banner_en`]: banner(at({ x: 280, y: -36 }, figure(title, 68, GOLD.light))),
  };
}

/** Not for the bundle: the back-end hands these out under "/images". An offer's skin is named by what it holds. */
export default {
  ...offer(150, 200, PURPLE, 'STARTER PACK'),
  ...offer(500, 300, BLUE, 'POWER PACK'),
  ...offer(800, 1500, GREEN, 'CAPTAIN PACK'),
} satisfies Pictures;
