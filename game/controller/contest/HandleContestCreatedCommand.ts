/*
 * Reacts to the server's news of a contest: announces it to the contest proxy, then runs a
 * scenario that fetches its details, gathers the teams, registers the live match handlers and
 * redraws the match screen.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { runScenario, send, skippableRequest } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GetTeamsFromContestsModelAction } from '#game/model/contest/GetTeamsFromContestsModelAction';
import type { ServerEvents } from '#game/model/network/wire/socket';

/**
 * Taken from the wire definition, so a change to the event's shape shows up here at compile time.
 */
type Payload = ServerEvents['contestCreated'];

export class HandleContestCreatedCommand extends SimpleCommand<Payload> {
  execute({ body: { contestId } }: Notification<Payload>): void {
    // Done outside the scenario, so the proxy knows of the contest before the request for its
    // details starts.
    this.facade.retrieveProxy(ContestProxy).announceContest(contestId);
    // The order matters: teams are gathered from contests after the details have been requested,
    // and the screen is redrawn last. The contest's id is sent under the name matchId.
    runScenario({
      name: ScenarioNames.CONTEST_CREATED_SCENARIO,
      steps: [
        skippableRequest(RequestType.CONTEST_INFO, () => ({ matchId: contestId })),
        new GetTeamsFromContestsModelAction(),
        send(ContestNotifications.LiveMatchRewardWindow.REGISTER_LIVE_MATCH_HANDLERS),
        send(LobbySceneNotifications.MatchScreen.UPDATE),
      ],
    });
  }
}
