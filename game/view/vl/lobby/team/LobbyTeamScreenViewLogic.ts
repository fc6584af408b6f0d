/*
 * Ties the team view to the lobby's screen switching.
 */
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';
import { LobbyTeamInfoScreenViewLogic } from './LobbyTeamInfoScreenViewLogic';

export class LobbyTeamScreenViewLogic extends AbstractLobbyScreenViewLogic {
  readonly type = OverlayScreenType.TEAM;
  readonly teamInfo = new LobbyTeamInfoScreenViewLogic(this.viewData.require('TeamInfo'));

  override setState(state: LobbySetActiveScreenVO): void {
    super.setState(state);
    // Checked after the parent has taken the new state. A dialog left open would otherwise still
    // be there when the player returns to this screen.
    if (!this.isActive) this.teamInfo.reset();
  }
}
