/*
 * Tells the current user that a team has let him in. The socket event names a player and a team;
 * TeamProxy makes the message from the team's name, and the popup opens with it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import type { GameSocketServerMessage } from '#game/model/network/socket/messages';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';

/** The new team comes with the reload. */
export class HandleTeamSocketTeamApplicationAcceptedCommand extends SimpleCommand<GameSocketServerMessage> {
  execute({ body: { playerId, teamName } }: Notification<GameSocketServerMessage>): void {
    // An event about another player ends here without a popup.
    if (!this.facade.retrieveProxy(UserProxy).isMe(playerId)) return;
    const message = this.facade.retrieveProxy(TeamProxy).createAcceptedMessage(teamName);
    this.sendNotification(MessagePopupNotifications.OPEN, message);
  }
}
