/*
 * Gives the match screen's team selection page the same outgoing and incoming routes as the team
 * selection of the loading scene, by handing its teamSelection to the shared helpers.
 */
import type { Interest } from '#engine/framework/Mediator';
import { relayFirstChoice, teamListInterests } from '#game/view/mediators/team/teamSelectionRoutes';
import type { LobbyTeamSelectionScreenViewLogic } from '#game/view/vl/lobby/match/LobbyTeamSelectionScreenViewLogic';
import { MatchScreenPageMediator } from './MatchScreenPageMediator';

export class TeamSelectionPageMediator extends MatchScreenPageMediator<LobbyTeamSelectionScreenViewLogic> {
  override onRegister(): void {
    relayFirstChoice(this.viewLogic.teamSelection);
  }

  protected override interests(): Interest[] {
    return teamListInterests(this.viewLogic.teamSelection);
  }
}
