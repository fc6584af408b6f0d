/*
 * Answers a refused player name. The temporary nickname is reset first, whatever the reason, and
 * then the error's code picks a translation key. A code with a key ends as one translated warning
 * sent to both name editors, after which the edit scenario is removed. A code without one is
 * passed on as a general server error.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import type { NetworkError } from '#game/model/network/NetworkError';
import { UserProxy } from '#game/model/user/UserProxy';
import { I18n } from '#game/utils/I18n';

/**
 * A missing name and one of the wrong length share a text, so four codes lead to three messages.
 */
const WARNINGS = new Map([
  [NetworkCodes.USERNAME_NULL, 'scene.lobby.player.nameInvalidLength'],
  [NetworkCodes.USERNAME_INVALID_LENGTH, 'scene.lobby.player.nameInvalidLength'],
  [NetworkCodes.USERNAME_PROFANE, 'scene.lobby.player.nameProfane'],
  [NetworkCodes.USERNAME_INVALID_CHARACTERS, 'scene.lobby.player.nameInvalidCharacters'],
] as const);

/** Gives the reason for a refused name to whichever editor is open: the lobby's or the loading scene's. */
export class HandleLobbySceneNameValidationFailureCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    this.facade.retrieveProxy(UserProxy).setTempNickname();
    const key = WARNINGS.get(error.code);
    // A code outside the map takes the whole error to the general handler, and the return leaves
    // the edit scenario in place.
    if (!key) {
      this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
      return;
    }
    const warning = I18n.get(key);
    this.sendNotification(LobbySceneNotifications.PlayerScreen.SHOW_NAME_WARNING, warning);
    this.sendNotification(LoadingSceneNotifications.SET_NICKNAME_WARNING, warning);
    this.facade.retrieveProxy(ModelActionsProxy).removeAction(ScenarioNames.EDIT_PLAYER_SCENARIO);
  }
}
