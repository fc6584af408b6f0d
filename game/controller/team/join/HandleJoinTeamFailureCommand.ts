/*
 * Sorts failed joins into two kinds. The refusals listed below get a popup of their own, after
 * which the player can choose again; any other error goes to the general server error handling.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import type { NetworkError } from '#game/model/network/NetworkError';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { I18n } from '#game/utils/I18n';

/**
 * Only codes that another choice of team can follow belong here, since the popup leads back to
 * choosing.
 */
const REFUSALS: readonly number[] = [
  NetworkCodes.COULD_NOT_JOIN_TEAM_IS_FULL,
  NetworkCodes.COULD_NOT_JOIN_TEAM_RETRY_LIMIT_REACHED,
];

export class HandleJoinTeamFailureCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    if (!REFUSALS.includes(error.code)) {
      this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
      return;
    }
    // The button sends the notification that HandleJoinTeamFailureMessageShownCommand answers, so
    // the new team list waits until the player has confirmed the message.
    const message = new MessagePopupVO({
      title: I18n.get('popup.joinTeamFailure.title'),
      text: I18n.get('popup.joinTeamFailure.text'),
      buttonText: I18n.get('popup.joinTeamFailure.button'),
      okNotification: TeamNotifications.HANDLE_JOIN_TEAM_FAILURE_MESSAGE_SHOWN,
      addToCanvas: false,
    });
    this.sendNotification(MessagePopupNotifications.OPEN, message);
  }
}
