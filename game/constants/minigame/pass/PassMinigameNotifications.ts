/*
 * Message names and body types of the pass minigame. The scenario starts with its own value
 * object, a click on a target is reported with details, and the response brings the result. View
 * messages then play the strike, fade the players, reveal the rewards and prepare the reward UI,
 * and sound has its own `AUDIO` messages for the loop, success and failure.
 */
import type { Point } from '#engine/math/geometry';
import type { PassAppearanceVO } from '#game/model/minigame/pass/vo/PassAppearanceVO';
import type { PassMinigameResultVO } from '#game/model/minigame/pass/vo/PassMinigameResultVO';
import type { PassRevealRewardVO } from '#game/model/minigame/pass/vo/PassRevealRewardVO';
import type { PassTargetClickedVO } from '#game/model/minigame/pass/vo/PassTargetClickedVO';
import type { StartPassMinigameVO } from '#game/model/minigame/pass/vo/StartPassMinigameVO';
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/**
 * Some keys and strings differ in wording: `AUDIO_PLAY_LOOP` is `passMinigamePlayAudioLoop`, and
 * `HANDLE_PASS_RESPONSE` is `passMinigameHandleResponse`. Search for both forms when tracing a
 * message.
 */
export const PassMinigameNotifications = {
  START_SCENARIO: 'passMinigameStartScenario',
  CREATE_VIEW: 'passMinigameCreateView',
  SHOW_TARGETS: 'passMinigameShowTargets',
  TARGETS_APPEARED: 'passMinigameTargetsAppeared',
  HANDLE_PASS_RESPONSE: 'passMinigameHandleResponse',
  TARGET_CLICKED: 'passMinigameTargetClicked',
  APPEARANCE_COMPLETED: 'passMinigameAppearanceCompleted',
  AUDIO_PLAY_LOOP: 'passMinigamePlayAudioLoop',
  PLAY_APPEARANCE: 'passMinigamePlayAppearance',
  PLAY_TARGETS_APPEARANCE: 'passMinigamePlayTargetAppearance',
  SET_UI_LOCKED: 'passMinigameSetUILocked',
  PLAY_TARGETS_FADE: 'passMinigamePlayTargetFade',
  PLAY_STRIKE: 'passMinigamePlayStrike',
  PLAY_PLAYERS_FADE: 'passMinigamePlayPlayersFade',
  AUDIO_PLAY_SUCCESS: 'passMinigamePlayAudioSuccess',
  AUDIO_PLAY_FAIL: 'passMinigamePlayAudioFail',
  PLAY_TARGETS_REVEAL_REWARD: 'passMinigamePlayTargetsRevealReward',
  PREPARE_REWARD_UI: 'passMinigamePrepareRewardUI',
  ADD_VALUE_BY_ICON: 'passMinigameAddValueByIcon',
  SET_DISTANCE_PROGRESS: 'passMinigameSetDistanceProgress',
  SHOW_CONTINUE_BUTTON: 'passMinigameShowContinueButton',
  AUDIO_STOP_LOOP: 'passMinigameStopAudioLoop',
  PLAY_DISAPPEARANCE: 'passMinigamePlayDisappearance',
  PLAY_UI_FADE: 'passMinigamePlayUIFade',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [PassMinigameNotifications.START_SCENARIO]: StartPassMinigameVO;
    /**
     * Fields of the result may be absent, so check each before use.
     */
    [PassMinigameNotifications.HANDLE_PASS_RESPONSE]: Partial<PassMinigameResultVO>;
    [PassMinigameNotifications.TARGET_CLICKED]: PassTargetClickedVO;
    /**
     * An entry may be null instead of a point. Skip such entries without removing them if the
     * position in the array matters, since filtering shifts the later indexes.
     */
    [PassMinigameNotifications.PLAY_TARGETS_APPEARANCE]: readonly (Point | null)[];
    [PassMinigameNotifications.SET_UI_LOCKED]: boolean;
    [PassMinigameNotifications.PLAY_STRIKE]: number;
    [PassMinigameNotifications.PLAY_PLAYERS_FADE]: number;
    [PassMinigameNotifications.AUDIO_PLAY_SUCCESS]: number;
    [PassMinigameNotifications.PLAY_TARGETS_REVEAL_REWARD]: PassRevealRewardVO;
    /**
     * The array is read-only for receivers; copy it before sorting or adding to it. It may also be
     * empty.
     */
    [PassMinigameNotifications.PREPARE_REWARD_UI]: readonly GoodsRewardVO[];
    [PassMinigameNotifications.PLAY_DISAPPEARANCE]: string;
    [PassMinigameNotifications.PLAY_APPEARANCE]: PassAppearanceVO;
    /**
     * Carries an increment, whereas `SET_DISTANCE_PROGRESS` carries a bare number.
     */
    [PassMinigameNotifications.ADD_VALUE_BY_ICON]: GoodsIncrementVO;
    [PassMinigameNotifications.SET_DISTANCE_PROGRESS]: number;
  }
}
