/*
 * Message names and body types of the gate shot minigame. A click carries the chosen third of the
 * goal, the response carries result data, and separate value objects then feed the result window
 * and the 3D strike.
 */
import type { GateShotResultVO } from '#game/model/minigame/gateShot/vo/GateShotResultVO';
import type { GateShotViewStrikeVO } from '#game/model/minigame/gateShot/vo/GateShotViewStrikeVO';
import type { GateShotWindowResultVO } from '#game/model/minigame/gateShot/vo/GateShotWindowResultVO';
import type { GateShotTarget } from './GateShotTarget';

export const GateShotNotifications = {
  CREATE_VIEW: 'gateShotCreateView',
  START_SCENARIO: 'gateShotStartScenario',
  TARGETS_APPEAR: 'gateShotTargetsAppear',
  SHOW_REWARD_ICONS: 'gateShotShowRewardIcons',
  TARGET_CLICKED: 'gateShotTargetClicked',
  HANDLE_RESPONSE: 'gateShotHandleResponse',
  TERMINATE_GAME: 'gateShotTerminateGame',
  PLAY_3D_INTRO: 'gateShotPlay3dIntro',
  PLAY_APPEAR: 'gateShotPlayAppear',
  SET_RESULT: 'gateShotSetResult',
  PLAY_3D_STRIKE: 'gateShotPlay3dStrike',
  CONTINUE_VIEW_ACTION: 'gateShotContinueViewAction',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * `LEFT` is 0, so compare with `undefined` when testing whether a target was given.
     */
    [GateShotNotifications.TARGET_CLICKED]: GateShotTarget;
    /**
     * `Partial` makes each field optional, so even an empty object fits and a receiver must check
     * a field before using it.
     */
    [GateShotNotifications.HANDLE_RESPONSE]: Partial<GateShotResultVO>;
    [GateShotNotifications.SET_RESULT]: GateShotWindowResultVO;
    [GateShotNotifications.PLAY_3D_STRIKE]: GateShotViewStrikeVO;
    [GateShotNotifications.START_SCENARIO]: string | undefined;
  }
}
