export const CARD = { width: 300, height: 420 } as const;
export const CARD_SPACING = 340;

/** From the window's middle, where the player's cards are dealt. */
export const CAROUSEL_Y = 400;
export const CHOSEN_Y = -401;
