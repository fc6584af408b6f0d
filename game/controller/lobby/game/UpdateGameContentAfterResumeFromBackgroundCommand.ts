/*
 * Catches up the game screen after the app returns from the background. It refreshes stamina and
 * the upper panel, announces the online state of both teams, and finally has noticeClosedSegment
 * end play if the segment closed meanwhile.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { noticeClosedSegment } from './noticeClosedSegment';

/** Energy may have been refilled, goals scored and the segment closed while no event could arrive. */
export class UpdateGameContentAfterResumeFromBackgroundCommand extends SimpleCommand {
  execute(): void {
    const contest = this.facade.retrieveProxy(ContestProxy).getCurrentContest();
    if (!contest) return;
    this.sendNotification(StaminaNotifications.UPDATE_VIEW);
    this.sendNotification(UpperUINotifications.UPDATE);
    for (const teamId of [contest.myTeamId, contest.teamId]) {
      const team = this.facade.retrieveProxy(TeamProxy).getTeam(teamId);
      // A team that TeamProxy does not hold is skipped, and the other one is still announced.
      if (team) this.sendNotification(TeamNotifications.TEAM_ONLINE_UPDATED, team.id);
    }
    noticeClosedSegment();
  }
}
