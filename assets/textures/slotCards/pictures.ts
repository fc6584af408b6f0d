/*
 * Draws the back and the lettered faces of the slot cards, all of the size in `CARD`. `card`
 * combines a border in some tones with a sign, and the signs come from shared motifs, emoji or
 * goods. Scaling is applied here, to the sign alone, so the border stays the same from card to
 * card.
 */
import { ball } from '#assets/drawing/motifs/ball';
import { CARD, cardBack, cardFace } from '#assets/drawing/motifs/card';
import { GOODS, several } from '#assets/drawing/motifs/goods';
import { gateShot, pass, shirt } from '#assets/drawing/motifs/plays';
import {
  BLUE,
  GOLD,
  GREEN,
  ORANGE,
  PINK,
  PURPLE,
  RED,
  SILVER,
  STEEL,
  TEAL,
  type Tones,
} from '#assets/drawing/motifs/tones';
import type { Pictures } from '#assets/drawing/Picture';
import { at, emojiMotif, scattered, scene, shadowed } from '#assets/drawing/paint';
import { GoodsType } from '#game/constants/score/GoodsType';

const card = (border: Tones, sign: string) => scene(CARD.width, CARD.height, cardFace(border, sign));

/**
 * Each triple is x, y and scale: two smaller shirts above at 0.56, and a larger one at 0.74, lower
 * in the middle.
 */
const defenders = scattered(shadowed(5, shirt(RED)), [-50, -30, 0.56], [50, -30, 0.56], [0, 26, 0.74]);

/** Lettered as `SlotSymbolType`. */
export default {
  CardBackSide: scene(CARD.width, CARD.height, cardBack(BLUE, SILVER, ball())),
  SlotCard_C: card(PURPLE, at({ scale: 0.76 }, emojiMotif('star'))),
  SlotCard_O: card(PURPLE, at({ scale: 1.04 }, several(GoodsType.EXPERIENCE, 3))),
  SlotCard_D: card(STEEL, defenders),
  SlotCard_E: card(ORANGE, GOODS[GoodsType.STAMINA]),
  SlotCard_G: card(GREEN, gateShot(ball(), RED, GOLD)),
  SlotCard_K: card(TEAL, pass(ball(), TEAL)),
  SlotCard_L: card(BLUE, GOODS[GoodsType.DISTANCE]),
  SlotCard_P: card(PINK, at({ scale: 0.86 }, emojiMotif('wrapped-gift'))),
  SlotCard_S: card(STEEL, GOODS[GoodsType.SHIELD]),
  SlotCard_T: card(RED, GOODS[GoodsType.TACKLE_TOKEN]),
  SlotCard_V: card(RED, at({ scale: 0.9 }, emojiMotif('crossed-swords'))),
} satisfies Pictures;
