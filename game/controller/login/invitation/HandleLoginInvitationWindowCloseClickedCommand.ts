/*
 * Closes the invitation when the player declines it: the purchase behind it is given up, and the
 * window's scenario moves on to its end.
 */
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLoginInvitationWindowCloseClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    // Stopped before the invitation continues, because endLoginInvitation would otherwise resume
    // the purchase if a platform is connected.
    this.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, ScenarioNames.PURCHASE_START_SCENARIO);
    this.sendNotification(
      ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME,
      ScenarioNames.LOGIN_INVITATION_WINDOW_SCENARIO,
    );
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.LoginInvitationFlow.CLOSED,
    );
  }
}
