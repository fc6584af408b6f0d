/*
 * Closes the open bubble, ends the hand's assistance, drops the current match if asked to, and
 * then disables the game content. `execute` hands these steps, in that order, to `completeAfter`.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { call, send } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { TutorialModelAction } from './TutorialModelAction';

export class BackToLobbyTutorialAction extends TutorialModelAction {
  constructor(private readonly removeMatch = false) {
    super();
  }

  override execute(): void {
    super.execute();
    // Runs under the same scenario name as `EnterMatchTutorialAction`. Without `removeMatch`, a
    // plain `false` stands in the list in place of the removal step.
    this.completeAfter(ScenarioNames.TUTORIAL_ENTER_MATCH_SCENARIO, [
      send(TutorialNotifications.CLOSE_ANNOTATION),
      call(() => this.endHandAssistance()),
      this.removeMatch && call(() => this.removeCurrentMatch()),
      send(LobbySceneNotifications.Game.DISABLE_GAME_CONTENT, true),
    ]);
  }

  private removeCurrentMatch(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    if (contests.currentMatchId) contests.removeContest(contests.currentMatchId);
  }
}
