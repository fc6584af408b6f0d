/*
 * Answers a tap on a news message by the message's type: a captain join request leads to the team
 * overlay and its requests, any other type asks for the message's reward. The notification carries
 * only an id, so the message is looked up in NewsProxy first.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { NewsNotifications } from '#game/constants/news/NewsNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { NewsProxy } from '#game/model/news/NewsProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class HandleLobbyNewsScreenMessageClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: messageId }: Notification<string>): void {
    const message = this.facade.retrieveProxy(NewsProxy).getMessage(messageId);
    // An id that NewsProxy has no message for ends the tap here, with no claim sent.
    if (!message) return;
    if (message.type === NewsMessageType.CAPTAIN_JOIN_REQUEST) this.openRequests();
    else this.sendNotification(NewsNotifications.CLAIM_MESSAGE_REWARD, messageId);
  }

  private openRequests(): void {
    if (!this.facade.retrieveProxy(TeamProxy).teamRequestAvailable()) return;
    this.sendNotification(
      LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN,
      new LobbySetActiveScreenVO(OverlayScreenType.TEAM),
    );
    // The command bound to this name checks for the captain again before it starts the requests
    // scenario.
    this.sendNotification(LobbySceneNotifications.TeamScreen.REQUESTS_CLICKED);
  }
}
