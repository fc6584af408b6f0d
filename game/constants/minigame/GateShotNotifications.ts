/**
 * Message names of the gate shot minigame, with a body type for the scenario start alone.
 */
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
     * `gateShot/GateShotNotifications.ts` declares this key too. Merged declarations of one
     * property must have the same type, so change both together.
     */
    [GateShotNotifications.START_SCENARIO]: string | undefined;
  }
}
