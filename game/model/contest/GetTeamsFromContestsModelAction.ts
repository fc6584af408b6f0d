/*
 * Builds its own steps on starting: a team request for each contest whose opponent has an id but
 * no known record.
 */
import { RequestType } from '#game/constants/network/RequestType';
import { SequenceModelAction } from '#game/model/actions/SequenceModelAction';
import { request } from '#game/model/actions/steps';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { ContestProxy } from './ContestProxy';

/** Fetches, one after another, the opponents that are still unknown when the step starts. */
export class GetTeamsFromContestsModelAction extends SequenceModelAction {
  override run(): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const unknown = this.facade
      .retrieveProxy(ContestProxy)
      .contests.filter(({ teamId }) => teamId != null && !teams.isTeamKnown(teamId));
    this.addActions(unknown.map(({ teamId }) => request(RequestType.GET_TEAM_INFO, () => ({ teamId }))));
    // The requests have to be added before this call, which runs the sequence.
    super.run();
  }
}
