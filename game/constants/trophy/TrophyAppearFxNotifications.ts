/*
 * Names the steps of the trophy appearance effect; playing the animation is the one that carries
 * data, so its body is typed.
 */
import type { TrophyAppearFxVO } from '#game/model/trophy/vo/TrophyAppearFxVO';

export const TrophyAppearFxNotifications = {
  START_SCENARIO: 'trophyAppearFxStartScenario',
  CREATE_VIEW: 'trophyAppearFxCreateView',
  PLAY_ANIMATION: 'trophyAppearFxPlayAnimation',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [TrophyAppearFxNotifications.PLAY_ANIMATION]: TrophyAppearFxVO;
  }
}
