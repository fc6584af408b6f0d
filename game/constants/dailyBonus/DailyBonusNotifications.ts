/*
 * Names the notifications of the daily bonus, from checking for a reward through shooting at
 * targets to collecting, and declares the bodies of those that carry typed data. Requests, clicks,
 * results and animation cues share one flat list, and the strings begin with 'dailyBonus', which
 * keeps them apart from like-named notifications of other features.
 */
import type { DailyBonusCheckResponseVO } from '#game/model/dailyBonus/vo/DailyBonusCheckResponseVO';
import type { DailyBonusCollectResposeVO } from '#game/model/dailyBonus/vo/DailyBonusCollectResposeVO';
import type { DailyBonusCollectVO } from '#game/model/dailyBonus/vo/DailyBonusCollectVO';
import type { DailyBonusMixTargetVO } from '#game/model/dailyBonus/vo/DailyBonusMixTargetVO';
import type { DailyBonusReshootPriceVO } from '#game/model/dailyBonus/vo/DailyBonusReshootPriceVO';

export const DailyBonusNotifications = {
  START_SCENARIO: 'dailyBonusStartScenario',
  CREATE_VIEW: 'dailyBonusCreateView',
  CHECK_TIME: 'dailyBonusCheckTime',
  CHECK_REWARD: 'dailyBonusCheckReward',
  CLAIM_BONUS: 'dailyBonusCollectBonus',
  HANDLE_CHECK_COMPLETED: 'dailyBonusHandleCheckCompleted',
  HANDLE_CHECK_FAILED: 'dailyBonusHandleCheckFailed',
  HANDLE_BONUS_COLLECTED: 'dailyBonusHandleBonusCollected',
  COLLECT_CLICKED: 'dailyBonusCollectClicked',
  DAILY_BONUS_STEP_COMPLETED: 'dailyBonusStepCompleted',
  PROCEED_CLICKED: 'dailyBonusProceedClicked',
  SHOOT_AGAIN_CLICKED: 'dailyBonusShootAgainClicked',
  UPDATE_UI_STATE: 'dailyBonusUpdateUIState',
  RETURN_FROM_STORE: 'dailyBonusReturnFromStore',
  UPDATE_RESHOOT_COST: 'dailyBonusUpdateReshootCost',
  UPDATE_TARGET_POSITIONS: 'dailyBonusUpdateTargetPositions',
  PLAY_COLLECT_ANIMATION: 'dailyBonusPlayCollectAnimation',
  PLAY_UI_INTRO_ANIMATION: 'dailyBonusPlayUIIntroAnimation',
  PLAY_UI_DISAPPEAR_ANIMATION: 'dailyBonusPlayUIDisappearAnimation',
  SHOW_BUTTONS: 'dailyBonusShowButtons',
  SET_RESHOOT_COST: 'dailyBonusSetReshootCost',
  SET_TARGETS_LOCKED: 'dailyBonusSetTargetsLocked',
  PLAY_VIEW_INTRO_ANIMATION: 'dailyBonusPlayViewIntroAnimation',
  PLAY_TARGETS_MIX_ANIMATION: 'dailyBonusPlayTargetsMixAnimation',
  PLAY_STRIKE: 'dailyBonusPlayStrike',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Null belongs to a completed check, since a failed one has its own notification,
     * HANDLE_CHECK_FAILED. A listener has to handle both.
     */
    [DailyBonusNotifications.HANDLE_CHECK_COMPLETED]: DailyBonusCheckResponseVO | null;
    /**
     * Null is possible here as well, while PLAY_COLLECT_ANIMATION requires a value, so the result
     * must be tested before anything is played from it.
     */
    [DailyBonusNotifications.HANDLE_BONUS_COLLECTED]: DailyBonusCollectResposeVO | null;
    /**
     * A bare number, as in PLAY_STRIKE; the compiler would not notice one passed for the other.
     */
    [DailyBonusNotifications.COLLECT_CLICKED]: number;
    [DailyBonusNotifications.UPDATE_UI_STATE]: boolean;
    [DailyBonusNotifications.PLAY_COLLECT_ANIMATION]: DailyBonusCollectVO;
    /**
     * The price travels as an object. UPDATE_RESHOOT_COST, so similar in name, has no body
     * declared.
     */
    [DailyBonusNotifications.SET_RESHOOT_COST]: DailyBonusReshootPriceVO;
    /**
     * One notification serves both ways: true locks, false unlocks.
     */
    [DailyBonusNotifications.SET_TARGETS_LOCKED]: boolean;
    [DailyBonusNotifications.PLAY_TARGETS_MIX_ANIMATION]: DailyBonusMixTargetVO;
    [DailyBonusNotifications.PLAY_STRIKE]: number;
  }
}
