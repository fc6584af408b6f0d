/*
 * Message names of the pass minigame, from the start of its scenario through target selection,
 * strike and reward to the fade of the UI. Bodies are typed here for the appearance, the
 * disappearance, the flying goods icon and the distance progress.
 */
import type { FlyingGoodsIconVO } from '#game/model/flyingIcon/vo/FlyingGoodsIconVO';
import type { PassMinigameInfoVO } from '#game/model/minigame/vo/PassMinigameInfoVO';

/**
 * The strings match those in `pass/PassMinigameNotifications.ts`, so a name taken from either
 * object is the same message at run time. A string changed in one place only would split sender
 * and receiver.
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
    [PassMinigameNotifications.PLAY_DISAPPEARANCE]: string;
    [PassMinigameNotifications.PLAY_APPEARANCE]: Pick<PassMinigameInfoVO, 'nextStageOptions' | 'currentStage'>;
    [PassMinigameNotifications.ADD_VALUE_BY_ICON]: FlyingGoodsIconVO;
    /**
     * Declared as a number in the `pass` folder as well; the merged interface needs both to agree.
     */
    [PassMinigameNotifications.SET_DISTANCE_PROGRESS]: number;
  }
}
