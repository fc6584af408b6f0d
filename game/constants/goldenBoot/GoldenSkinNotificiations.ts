/*
 * Names one general skin update and one event each for glove, cards and ball, which carry the skin
 * or null.
 */
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';

export const GoldenSkinNotificiations = {
  UPDATE: 'goldenSkinUpdate',
  GLOVE_UPDATED: 'goldenSkinGloveUpdated',
  CARDS_UPDATED: 'goldenSkinCardsUpdated',
  BALL_UPDATED: 'goldenSkinBallUpdated',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Null has to be handled in all three.
     */
    [GoldenSkinNotificiations.GLOVE_UPDATED]: GoldenSkinVO | null;
    [GoldenSkinNotificiations.CARDS_UPDATED]: GoldenSkinVO | null;
    [GoldenSkinNotificiations.BALL_UPDATED]: GoldenSkinVO | null;
  }
}
