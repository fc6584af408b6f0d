/*
 * Passes a tap on the reward screen's collect button on as a signal to continue the
 * reward-collecting scenario, which is addressed by name.
 */
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandleLobbyPenaltyRewardScreenCollectClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(
      ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME,
      ScenarioNames.PENALTY_COLLECT_REWARD_SCENARIO,
    );
  }
}
