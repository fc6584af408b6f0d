export const GoldenSkinNotificiations = {
  UPDATE: 'goldenSkinUpdate',
  GLOVE_UPDATED: 'goldenSkinGloveUpdated',
  CARDS_UPDATED: 'goldenSkinCardsUpdated',
  BALL_UPDATED: 'goldenSkinBallUpdated',
} as const;
