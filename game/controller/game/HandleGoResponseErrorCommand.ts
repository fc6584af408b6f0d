import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { NetworkError } from '#game/model/network/NetworkError';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { I18n } from '#game/utils/I18n';

/** The refusals that a fresh lobby mends, with the texts of their messages. */
const MESSAGES = new Map<number, 'popup.matchInvalid' | 'popup.matchSegmentClosedFailure'>([
  [NetworkCodes.CONTEST_MATCH_IS_NOT_VALID, 'popup.matchInvalid'],
  [NetworkCodes.CONTEST_SEGMENT_IS_INVALID, 'popup.matchSegmentClosedFailure'],
]);

/** The panel stays locked: the only way on is the message's button. */
export class HandleGoResponseErrorCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    this.facade.retrieveProxy(StaminaProxy).clearTemporaryDecrement();
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.GO_SCENARIO);
    const texts = MESSAGES.get(error.code);
    if (!texts) {
      this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
      return;
    }
    const message = new MessagePopupVO({
      title: I18n.get(`${texts}.title`),
      text: I18n.get(`${texts}.text`),
      buttonText: I18n.get(`${texts}.button`),
      okNotification: LobbySceneNotifications.LOAD_SCENE,
      addToCanvas: false,
    });
    this.sendNotification(MessagePopupNotifications.OPEN, message);
  }
}
