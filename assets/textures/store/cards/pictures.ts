/*
 * Draws the backgrounds of the store's cards, with their labels, seals and offer panel. `card`
 * builds a box of fixed width with rays behind its content, while labels and the offer panel are
 * stretchy and state only a height. Colours come from shared tones, so variants of one shape
 * differ just in what is passed in.
 */
import { box, stretchy } from '#assets/drawing/box';
import { caption, rays } from '#assets/drawing/motifs/ornaments';
import { BLUE, GOLD, GREEN, lit, ORANGE, PINK, PURPLE, RED, type Tones } from '#assets/drawing/motifs/tones';
import { oval, slab, star } from '#assets/drawing/outlines';
import { coarse, type Pictures } from '#assets/drawing/Picture';
import { at, clipped, embossed, faded, icon, line, plump } from '#assets/drawing/paint';

const HEIGHT = 480;
const RADIUS = 40;

function card(width: number, ground: string[], light: Tones, rim: string) {
  const middle = { x: width / 2, y: HEIGHT / 2 };
  // The clip is 5 smaller on each side, with a radius smaller by 5 as well, so the rays end evenly
  // at the rim. They need it: on a card 324 wide they get a radius of 268, far more than half its
  // width.
  const shine = at(
    middle,
    clipped(slab(width - 10, HEIGHT - 10, RADIUS - 5), faded(0.36, at({ y: -60 }, rays(light.light, 160 + width / 3)))),
  );
  const back = box({
    width,
    height: HEIGHT,
    radius: RADIUS,
    fill: ground,
    innerShadows: [
      { spread: 5, color: rim },
      { y: 5, color: '#ffffff44' },
    ],
    shadows: [{ y: 10, color: '#050d26' }],
    content: shine,
  });
  return coarse(0.75, back);
}

const label = ({ base, shade, light }: Tones) =>
  stretchy({
    height: 76,
    radius: 22,
    fill: [base, shade],
    innerShadows: [{ spread: 3, color: light }],
    shadows: [{ y: 4, blur: 8, color: '#00000088' }],
  });

/**
 * The same drawing serves as the small promotion badge and, with a percent sign on top, as the
 * large sale title.
 */
const seal = (tones: Tones) => embossed(6, plump(star(94, 80, 14), 4, lit(tones))) + line(oval(70), 3, '#ffffff88');

export default {
  // Named by the product's type and size. A card is as wide as its background.
  BackType_1_Size_0: card(324, ['#7a45d6', '#4a219c', '#2b1268'], GOLD, '#c891ff66'),
  BackType_3_Size_0: card(324, ['#3b78e0', '#2148a0', '#15306f'], BLUE, '#7fcbff66'),
  BackType_3_Size_2: card(1020, ['#3b78e0', '#2148a0', '#15306f'], BLUE, '#ffd257'),
  MegaOffer: label(PINK),
  BestSeller: label(ORANGE),
  BestValue: label(GREEN),
  Promotion: icon(128, seal(RED)),
  SaleTitle: icon(280, seal(RED), caption('%', 120, RED.deep)),
  OfferGround: stretchy({
    height: 400,
    radius: 44,
    fill: [PURPLE.base, PURPLE.shade, PURPLE.deep],
    innerShadows: [{ spread: 5, color: '#ffd257' }],
    shadows: [{ y: 12, color: '#050d26' }],
  }),
} satisfies Pictures;
