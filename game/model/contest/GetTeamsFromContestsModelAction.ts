import { RequestType } from '#game/constants/network/RequestType';
import { ModelAction } from '#game/model/actions/ModelAction';
import { request, sequence } from '#game/model/actions/steps';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { ContestProxy } from './ContestProxy';

/** Fetches, one after another, the opponents that are still unknown when the step starts. */
export class GetTeamsFromContestsModelAction extends ModelAction {
  override execute(): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const unknown = this.facade
      .retrieveProxy(ContestProxy)
      .contests.filter(({ teamId }) => teamId != null && !teams.isTeamKnown(teamId));
    const requests = sequence(unknown.map(({ teamId }) => request(RequestType.GET_TEAM_INFO, () => ({ teamId }))));
    requests.setCallback(() => this.makeCompleteCallback());
    requests.run();
  }
}
