/** The golden skins, by the ids that rewards and inventory entries use. */
export enum GoldenSkinItem {
  GLOVE = 'premium_glove',
  CARDS_BACK = 'premium_cards_back',
  GOLDEN_BALL = 'premium_ball',
}
