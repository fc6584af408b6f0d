/*
 * Spreads a team's new level to the screens that show it: the leaderboard room, and the match
 * screen unless the current match is the tutorial's. It reads the level from the stored team, so
 * whoever sends the id must have recalculated it first, as the joined, left and level-up commands
 * do with processLevel.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import type { LeaderboardRoomUpdateTeamLevelVO } from '#game/model/leaderboard/vo/LeaderboardRoomUpdateTeamLevelVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

export class HandleTeamLevelUpdatedCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    const team = this.facade.retrieveProxy(TeamProxy).getTeam(teamId);
    if (!team) return;
    const update: LeaderboardRoomUpdateTeamLevelVO = { teamId, level: team.level };
    this.sendNotification(LobbySceneNotifications.LeaderboardRoom.UPDATE_TEAM_LEVEL, update);
    const { currentMatchId } = this.facade.retrieveProxy(ContestProxy);
    if (!this.facade.retrieveProxy(TutorialProxy).isTutorialMatch(currentMatchId)) {
      this.sendNotification(LobbySceneNotifications.MatchScreen.UPDATE);
      // Segments are refreshed only when there is a current match; the screen update above goes
      // out without one too.
      if (currentMatchId !== undefined) this.sendNotification(LobbySceneNotifications.MatchScreen.UPDATE_SEGMENTS);
    }
    this.facade.retrieveProxy(LeaderboardProxy).globalLeaderboardUpdated = true;
  }
}
