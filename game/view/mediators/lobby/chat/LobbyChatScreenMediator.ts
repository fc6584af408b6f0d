/*
 * Connects the team chat with the lobby. A message the user sends goes out as a notification, and
 * messages, player counts, the captain and online states come in from the chat and team
 * notifications. Opening the screen reports the messages as seen.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { LobbyChatScreenViewLogic } from '#game/view/vl/lobby/chat/LobbyChatScreenViewLogic';
import { AbstractLobbyOverlayScreenMediator } from '../AbstractLobbyOverlayScreenMediator';

const { ChatScreen } = LobbySceneNotifications;

export class LobbyChatScreenMediator extends AbstractLobbyOverlayScreenMediator<LobbyChatScreenViewLogic> {
  static readonly NAME = MediatorNames.LOBBY_CHAT_SCREEN;

  constructor(view: LobbyChatScreenViewLogic) {
    super(LobbyChatScreenMediator.NAME, view);
  }

  override onRegister(): void {
    // The base class connects the close button here. Leaving the call out would keep CLOSE_CLICKED
    // without an effect.
    super.onRegister();
    this.relay(LobbyChatScreenViewLogic.MESSAGE_SEND_CLICKED, ChatScreen.MESSAGE_SEND_CLICKED);
  }

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    // The inherited entry shows and hides the screen, so it must stay. The total of players has
    // two sources, SET_TOTAL_PLAYERS and MY_TEAM_PLAYER_COUNT_UPDATED, and both end in
    // setTotalPlayers().
    return [
      ...super.interests(),
      on(ChatScreen.SHOW_MESSAGE, (message) => view.addMessage(message)),
      on(ChatScreen.SHOW_MULTIPLE_MESSAGES, (messages) => view.addMessages(messages)),
      on(ChatScreen.SET_ENABLED, (isEnabled) => view.setEnabled(isEnabled)),
      on(ChatScreen.UPDATE_USERNAME, (update) => view.updateUsername(update)),
      on(ChatScreen.CLEAR_EDITBOX, () => view.clearEditbox()),
      on(ChatScreen.SET_ONLINE_PLAYERS, (count) => view.setOnlinePlayers(count)),
      on(ChatScreen.SET_TOTAL_PLAYERS, (count) => view.setTotalPlayers(count)),
      on(ChatScreen.SET_TEAM_CAPTAIN, (captain) => view.setTeamCaptain(captain)),
      on(TeamSocketNotifications.MY_TEAM_PLAYER_COUNT_UPDATED, (count) => view.setTotalPlayers(count)),
      on(TeamSocketNotifications.PLAYER_ONLINE_UPDATED, (update) => view.setPlayerOnline(update)),
    ];
  }

  /**
   * Runs for each switch that names the chat, before the view shows it, so the report goes out
   * while isActive may still be false.
   */
  protected override onOpening(): void {
    this.sendNotification(ChatScreen.MESSAGES_SEEN);
  }
}
