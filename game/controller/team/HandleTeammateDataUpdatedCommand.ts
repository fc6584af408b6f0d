/*
 * Spreads a teammate's changed name and avatar to the lobby chat, the team screen and the game.
 * The same id goes out under two names, since the chat expects it as senderId and the game as
 * userId. The team screen is told to update without being handed any data.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import type { LobbyChatUsernameUpdatedVO } from '#game/model/chat/vo/LobbyChatUsernameUpdatedVO';
import type { GamePlayerAvatarAppearanceUpdate } from '#game/model/game/vo/GamePlayerAvatarAppearanceUpdate';
import type { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';

export class HandleTeammateDataUpdatedCommand extends SimpleCommand<TeamPlayerVO> {
  execute({ body: { id, name, avatar } }: Notification<TeamPlayerVO>): void {
    const inChat: LobbyChatUsernameUpdatedVO = { senderId: id, username: name, avatar };
    const onPitch: GamePlayerAvatarAppearanceUpdate = { userId: id, avatar, name };
    this.sendNotification(LobbySceneNotifications.ChatScreen.UPDATE_USERNAME, inChat);
    this.sendNotification(LobbySceneNotifications.TeamScreen.UPDATE);
    this.sendNotification(LobbySceneNotifications.Game.SET_TEAMMATE_APPEARANCE, onPitch);
  }
}
