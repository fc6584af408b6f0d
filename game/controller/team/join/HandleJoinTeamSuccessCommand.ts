import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';

const { TEAM_SELECTION_SCENARIO, TUTORIAL_COMPLETED_SCENARIO, TEAM_TRANSFER_SCENARIO } = ScenarioNames;

/** Continues the flow that offered the team. A player who changes teams starts over, to load the new one. */
export class HandleJoinTeamSuccessCommand extends SimpleCommand {
  execute(): void {
    const actions = this.facade.retrieveProxy(ModelActionsProxy);
    // At the tutorial's end the transfer window can stand open over that flow's own list, and must close with it.
    const flows = [TEAM_SELECTION_SCENARIO, TUTORIAL_COMPLETED_SCENARIO, TEAM_TRANSFER_SCENARIO].filter((name) =>
      actions.hasAction(name),
    );
    if (flows.length === 0) return;
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, flows);
    if (flows[0] === TEAM_TRANSFER_SCENARIO) this.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
    else
      this.sendNotification(
        MonitoringNotifications.REPORT_FUNNEL_EVENT,
        MonitoringFunnelEvent.MainGameFlow.TEAM_SELECTED,
      );
  }
}
