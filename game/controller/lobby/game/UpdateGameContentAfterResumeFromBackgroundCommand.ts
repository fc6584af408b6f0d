import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';

/** The segment may have closed while no event could arrive. */
export class UpdateGameContentAfterResumeFromBackgroundCommand extends SimpleCommand {
  execute(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const contest = contests.getCurrentContest();
    if (!contest) return;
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
