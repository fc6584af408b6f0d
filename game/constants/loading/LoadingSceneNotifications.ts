/*
 * Names the events of the loading scene and ties some of them to typed bodies. Progress comes in
 * two forms: LOADING_PROGRESS_UPDATED carries a progress object, while the bar and its description
 * are set apart from each other, as a number and a text. The click events have no body entry, so
 * the name is all they tell.
 */
import type { Node } from '#engine/core/Node';
import type { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import type { ActionProgressVO } from '#game/model/actions/ActionProgressVO';
import type { NicknameSelectionVO } from '#game/model/user/vo/NicknameSelectionVO';

/**
 * The as const keeps each value a literal type; with plain strings the computed keys in Bodies
 * below would not compile.
 */
export const LoadingSceneNotifications = {
  LOAD_SCENE: 'loadingSceneNotificationsLoadScene',
  REGISTER_SCENE: 'loadingSceneNotificationsRegisterScene',
  SCENE_CLOSED: 'loadingSceneClosed',
  WELCOME_CONTINUE_CLICKED: 'loadingSceneWelcomeContinueClicked',
  SLIDE_BACKGROUND: 'loadingSceneSlideBackground',
  BACKGROUND_SLIDE_COMPLETED: 'loadingSceneBackgroundSlideCompleted',
  LOADING_PROGRESS_UPDATED: 'loadingSceneProgressUpdated',
  TEAM_CREATE_CLICKED: 'loadingSceneTeamCreateClicked',
  TEAM_CREATION_STORE_BACK_CLICKED: 'loadingSceneTeamCreationStoreBackClicked',
  INVALID_VERSION_BUTTON_CLICKED: 'loadingSceneInvalidVersionButtonClicked',
  OPEN_LOGIN_SCREEN: 'loadingSceneOpenLoginScreen',
  OPEN_NICKNAME_SELECTION_SCREEN: 'loadingOpenNicknameSelectionScreen',
  SET_LOADING_PROGRESS_BAR: 'loadingSceneSetLoadingProgressBar',
  SET_LOADING_PROGRESS_DESCRIPTION: 'loadingSceneSetLoadingProgressDescription',
  SET_ACTIVE_SCREEN: 'loadingSceneSetActiveScreen',
  FADE_BACKGROUND: 'loadingSceneFadeBackground',
  PLAY_BACKGROUND_ANIMATION: 'loadingScenePlayeBackgroundAnimation',
  SHOW_INVALID_VERSION_POPUP: 'loadingSceneShowInvalidVersionPopup',
  SET_TEAM_CREATION_AVAILABILITY: 'loadingSceneSetTeamCreationAvailability',
  SET_NICKNAME_WARNING: 'loadingSceneSetNicknameWarning',
  SET_DEFAULT_NICKNAME: 'loadingSceneSetDefaultNickname',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [LoadingSceneNotifications.REGISTER_SCENE]: Node;
    [LoadingSceneNotifications.LOADING_PROGRESS_UPDATED]: ActionProgressVO;
    [LoadingSceneNotifications.SET_LOADING_PROGRESS_BAR]: number;
    [LoadingSceneNotifications.SET_LOADING_PROGRESS_DESCRIPTION]: string;
    /**
     * Null is allowed, so a receiver has to deal with no screen at all.
     */
    [LoadingSceneNotifications.SET_ACTIVE_SCREEN]: LoadingSceneScreenType | null;
    /**
     * A bare number; the type sets no unit or range.
     */
    [LoadingSceneNotifications.FADE_BACKGROUND]: number;
    [LoadingSceneNotifications.SET_TEAM_CREATION_AVAILABILITY]: boolean;
    /**
     * Carries an object, unlike the nickname warning below, which is plain text.
     */
    [LoadingSceneNotifications.SET_DEFAULT_NICKNAME]: NicknameSelectionVO;
    [LoadingSceneNotifications.SET_NICKNAME_WARNING]: string;
  }
}
