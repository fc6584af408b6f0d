import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';

/** Energy may have been refilled, goals scored and the segment closed while no event could arrive. */
export class UpdateGameContentAfterResumeFromBackgroundCommand extends SimpleCommand {
  execute(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const contest = contests.getCurrentContest();
    if (!contest) return;
    this.sendNotification(StaminaNotifications.UPDATE_VIEW);
    this.sendNotification(UpperUINotifications.UPDATE);
    for (const teamId of [contest.myTeamId, contest.teamId]) {
      const team = this.facade.retrieveProxy(TeamProxy).getTeam(teamId);
      if (team) this.sendNotification(TeamNotifications.TEAM_ONLINE_UPDATED, team.id);
    }

    const segment = contests.getCurrentContestSegment();
    if (!segment?.closed || this.facade.retrieveProxy(GameProxy).gameStopped) return;
    const matchOver = contest.finished || segment === contest.getLastSegment();
    const reason = contests.createSegmentCloseData(matchOver, segment.isPenalty);
    this.sendNotification(LobbySceneNotifications.Game.TIME_OVER, reason);
  }
}
