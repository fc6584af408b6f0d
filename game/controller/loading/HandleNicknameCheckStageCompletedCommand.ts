/*
 * Reports that the nickname stage is passed, then decides whether the player may enter the lobby
 * or must pick a team first. Players who skipped the nickname screen come through here too, so the
 * funnel event is also reported for them.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/** A player without a team chooses one first, unless the tutorial is going to lead there. */
export class HandleNicknameCheckStageCompletedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.NICKNAME_SELECTED,
    );
    // Either one is enough: a team of one's own, or an active tutorial. With neither, the team
    // selection scenario starts and LOADING_COMPLETED is not sent from here.
    const canPlay =
      this.facade.retrieveProxy(TeamProxy).getMyTeam() || this.facade.retrieveProxy(TutorialProxy).isTutorialActive;
    this.sendNotification(
      canPlay ? ApplicationNotifications.LOADING_COMPLETED : TeamNotifications.START_TEAM_SELECTION_SCENARIO,
    );
  }
}
