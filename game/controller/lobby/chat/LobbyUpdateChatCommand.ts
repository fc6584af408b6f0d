/*
 * Rebuilds the chat screen from ChatProxy and the player's team: enabled state, messages, player
 * counts, captain and finally the badge. It needs an active chat and a team; if either is lacking,
 * the screen is disabled and the rest, badge included, is left as it was.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { isScreenShown } from '#game/controller/lobby/isScreenShown';
import { setBadge } from '#game/controller/lobby/setBadge';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';

const { ChatScreen } = LobbySceneNotifications;

export class LobbyUpdateChatCommand extends SimpleCommand {
  execute(): void {
    const chat = this.facade.retrieveProxy(ChatProxy);
    const team = this.facade.retrieveProxy(TeamProxy).getMyTeam();
    // Both constants let the early return below prove to the compiler that team is defined.
    const isUsable = chat.active && team !== undefined;
    this.sendNotification(ChatScreen.SET_ENABLED, isUsable);
    if (!isUsable) return;
    const messages = chat.getMessages().map((message) => chat.createMessageView(message));
    this.sendNotification(ChatScreen.SHOW_MULTIPLE_MESSAGES, messages);
    this.sendNotification(ChatScreen.SET_ONLINE_PLAYERS, team.getPlayersOnline());
    this.sendNotification(ChatScreen.SET_TOTAL_PLAYERS, team.getPlayerCount());
    this.sendNotification(ChatScreen.SET_TEAM_CAPTAIN, chat.createChatCaptainData());
    // After a stay in the background the history holds messages that no push has announced.
    if (isScreenShown(MediatorNames.LOBBY_CHAT_SCREEN)) chat.markMessagesSeen();
    // The count is read after the marking. In the other order, 3 unseen messages would still show
    // as 3 to a player who is looking at them.
    setBadge(OverlayScreenType.CHAT, chat.unseenMessageCount);
  }
}
