/*
 * Message names for the lower part of the match UI, with the types of their bodies. Names ending
 * in `CLICKED` report what the player did, while those starting with `SET`, `SHOW`, `SPIN` or
 * `RESTORE` tell the UI what to display. Slot, stamina and reward messages carry value objects;
 * locks and button states carry plain booleans.
 */
import type { FinishSegmentVO } from '#game/model/game/vo/FinishSegmentVO';
import type { DisplayRewardVO } from '#game/model/matchUI/vo/DisplayRewardVO';
import type { SlotRestoreVO } from '#game/model/matchUI/vo/SlotRestoreVO';
import type { SlotSpinVO } from '#game/model/matchUI/vo/SlotSpinVO';
import type { StaminaViewVO } from '#game/model/matchUI/vo/StaminaViewVO';

export const LowerUINotifications = {
  GO_CLICKED: 'lowerUIGoClicked',
  UPDATE_LEADERBOARD: 'lowerUIUpdateLeaderboard',
  MULTIPLIER_CLICKED: 'lowerUIMultiplierClicked',
  EMOJI_OPEN_CLICKED: 'lowerUIEmojiOpenClicked',
  EMOJI_CLOSE_CLICKED: 'lowerUIEmojiClosedClicked',
  EMOJI_SELECTED: 'lowerUIEmojiSelected',
  SET_STAMINA_DATA: 'lowerUISetData',
  SET_LOCKED: 'lowerUISetLocked',
  SET_GO_BUTTON_GREY_STATE: 'lowerUISetGoButtonGreyState',
  SET_GO_BUTTON_TUTORIAL_MODE: 'lowerUISetGoButtonTutorialMode',
  DISPLAY_REWARD: 'lowerUIDisplayReward',
  SPIN_SLOT: 'lowerUISpinSlot',
  RESTORE_SLOT: 'lowerUIRestoreSlot',
  SET_SELECTED_EMOJI: 'lowerUISetSelectedEmoji',
  SET_SEGMENT_CLOSED_UI_ACTIVE: 'lowerUISetSegmentClosedUIActive',
  SET_SEGMENT_CLOSED_MATCH_OVER_MODE: 'lowerUISetSegmentClosedMatchOverMode',
  SELECT_MULTIPLIER: 'lowerUISelectMultiplier',
  RESET_AUTOSPIN: 'lowerUIResetAutoSpin',
  SHOW_MAX_MULTIPLIER_INCREASED_ANIMATION: 'lowerUIShowMaxMutliplierIncreasedAnimation',
  EMOJI_CLOSE: 'lowerUIEmojiClose',
  EMOJI_OPEN: 'lowerUIEmojiOpen',
} as const;

/**
 * Adds entries to the engine's `Bodies` interface by declaration merging. The computed keys work
 * because `as const` keeps the literal type of each string; with plain `string` types the compiler
 * would reject them.
 */
declare module '#engine/framework/Notification' {
  interface Bodies {
    [LowerUINotifications.RESTORE_SLOT]: SlotRestoreVO;
    /**
     * The number may be null or undefined, so a receiver has to handle a missing multiplier.
     */
    [LowerUINotifications.SHOW_MAX_MULTIPLIER_INCREASED_ANIMATION]: number | null | undefined;
    [LowerUINotifications.SET_STAMINA_DATA]: StaminaViewVO;
    [LowerUINotifications.DISPLAY_REWARD]: DisplayRewardVO;
    [LowerUINotifications.SET_LOCKED]: boolean;
    [LowerUINotifications.SET_GO_BUTTON_GREY_STATE]: boolean;
    [LowerUINotifications.SET_GO_BUTTON_TUTORIAL_MODE]: boolean;
    [LowerUINotifications.SPIN_SLOT]: SlotSpinVO;
    /**
     * `undefined` is a legal body and differs from emoji 0, so test for `undefined` rather than
     * for a falsy value.
     */
    [LowerUINotifications.SET_SELECTED_EMOJI]: number | undefined;
    [LowerUINotifications.EMOJI_SELECTED]: number | undefined;
    [LowerUINotifications.SET_SEGMENT_CLOSED_UI_ACTIVE]: boolean;
    [LowerUINotifications.SET_SEGMENT_CLOSED_MATCH_OVER_MODE]: FinishSegmentVO;
    [LowerUINotifications.SELECT_MULTIPLIER]: number;
  }
}
