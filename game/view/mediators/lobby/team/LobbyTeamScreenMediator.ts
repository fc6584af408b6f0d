/*
 * Connects the lobby's team overlay screen to the notification bus in both directions. Clicks
 * raised inside the nested teamInfo view go out as TeamScreen notifications, and the TeamScreen
 * notifications that come in are applied to that same teamInfo view. No team data is kept here, so
 * what is on screen depends on the last notification handled.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { LobbyTeamInfoScreenViewLogic } from '#game/view/vl/lobby/team/LobbyTeamInfoScreenViewLogic';
import type { LobbyTeamScreenViewLogic } from '#game/view/vl/lobby/team/LobbyTeamScreenViewLogic';
import { AbstractLobbyOverlayScreenMediator } from '../AbstractLobbyOverlayScreenMediator';

const { TeamScreen } = LobbySceneNotifications;

export class LobbyTeamScreenMediator extends AbstractLobbyOverlayScreenMediator<LobbyTeamScreenViewLogic> {
  static readonly NAME = MediatorNames.LOBBY_TEAM_SCREEN;

  constructor(view: LobbyTeamScreenViewLogic) {
    super(LobbyTeamScreenMediator.NAME, view);
  }

  override onRegister(): void {
    // The overlay base does its own wiring first; this class adds to it instead of replacing it.
    super.onRegister();
    const { teamInfo } = this.viewLogic;
    // The nested teamInfo view is named as the source of each relay here, because the clicks are
    // raised by it and not by the screen's root view.
    this.relay(LobbyTeamInfoScreenViewLogic.TRANSFERS_CLICKED, TeamScreen.TRANSFERS_CLICKED, teamInfo);
    this.relay(LobbyTeamInfoScreenViewLogic.REQUESTS_CLICKED, TeamScreen.REQUESTS_CLICKED, teamInfo);
    this.relay(LobbyTeamInfoScreenViewLogic.TEAM_EDIT_CLICKED, TeamScreen.TEAM_EDIT_CLICKED, teamInfo);
    this.relay(LobbyTeamInfoScreenViewLogic.PLAYER_MAKE_CAPTAIN_CLICKED, TeamScreen.MAKE_CAPTAIN_CLICKED, teamInfo);
    this.relay(LobbyTeamInfoScreenViewLogic.PLAYER_KICK_CLICKED, TeamScreen.KICK_CLICKED, teamInfo);
    this.relay(
      LobbyTeamInfoScreenViewLogic.EDIT_CONFIRMATION_CANCELED,
      TeamScreen.EDIT_CONFIRMATION_CANCELED,
      teamInfo,
    );
  }

  protected override interests(): Interest[] {
    const { teamInfo } = this.viewLogic;
    // The inherited interests must stay in the list, or the overlay base stops hearing its own
    // notifications. A request count of null or undefined is shown as 0, while 3 stays 3.
    return [
      ...super.interests(),
      on(TeamScreen.SET_DATA, (team) => teamInfo.setData(team)),
      on(TeamScreen.UPDATE_PLAYER, (update) => teamInfo.updatePlayer(update)),
      on(TeamScreen.CLOSE_PLAYER_EDIT_DIALOG, () => teamInfo.closeConfirmationDialog()),
      on(TeamScreen.SET_REQUEST_NOTIFICATIONS, (count) =>
        teamInfo.requestsNotification.setNotificationCount(count ?? 0),
      ),
      on(LobbySceneNotifications.LOBBY_MINUTES_TIMER_TICK, () => teamInfo.timerTick()),
    ];
  }
}
