/*
 * Switches to the leaderboard tab, at once if the ranking has been answered and otherwise after a
 * pause with input blocked.
 */
import { GoldenBootTabType } from '#game/constants/goldenBoot/GoldenBootTabType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { blockInputs, pause, runScenario, send } from '#game/model/actions/steps';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';

const { GoldenBoot } = LobbySceneNotifications;
const SCENARIO_NAME = ScenarioNames.GOLDEN_BOOT_LEADERBOARD_SCENARIO;

/** The tab switches only when the ranking is there. */
export class HandleGoldenBootOpenLeaderboardClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    // Read once, at the tap. When it is false, the block and the pause drop out of the list.
    const mustWait = this.facade.retrieveProxy(GoldenBootProxy).leaderboardRequestInProgress;
    // The name must be the one that HandleGoldenBootGetLeaderboardResponseCommand continues, since
    // the pause has no other way out here.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        mustWait && [blockInputs(SCENARIO_NAME), pause()],
        send(GoldenBoot.SET_ACTIVE_TAB_STATE, GoldenBootTabType.LEADERBOARD),
        send(GoldenBoot.UPDATE_LEADERBOARD),
      ],
    });
  }
}
