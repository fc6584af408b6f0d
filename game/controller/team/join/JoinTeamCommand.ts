/*
 * Sends the join request for the chosen team with inputs blocked, and reports the click to the
 * funnel.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, runScenario, skippableRequest } from '#game/model/actions/steps';

export class JoinTeamCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    // A refusal lets the player choose again.
    runScenario({
      steps: [blockInputs(OverlayRequests.JOIN_TEAM), skippableRequest(RequestType.JOIN_TEAM, () => ({ teamId }))],
    });
    // Reported whatever the server answers, so a refused attempt counts as well. The event for a
    // completed choice, TEAM_SELECTED, comes from HandleJoinTeamSuccessCommand.
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.TEAM_JOIN_CLICKED,
    );
  }
}
