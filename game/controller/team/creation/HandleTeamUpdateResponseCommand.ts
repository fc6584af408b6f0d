/*
 * Takes in the answer to an edit of the team. Gold, team and applications go into their models
 * first, then the score and the lobby's views are told to update, and the wizard's scenario is
 * continued last, which closes its window. An answer of null skips the storing, but the updates
 * and the closing still happen.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { meetApplicantsTeam } from '#game/controller/team/applications';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamUpdateResponseVO } from '#game/model/team/vo/TeamUpdateResponseVO';

const Lobby = LobbySceneNotifications;

export class HandleTeamUpdateResponseCommand extends SimpleCommand<TeamUpdateResponseVO | null> {
  execute({ body: answer }: Notification<TeamUpdateResponseVO | null>): void {
    // Must come before the notifications, which carry none of the new data themselves.
    if (answer) this.store(answer);
    this.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
    this.sendNotification(Lobby.TeamScreen.UPDATE);
    this.sendNotification(Lobby.UPDATE_NAVIGATION_BAR_DATA);
    this.sendNotification(Lobby.LeaderboardGlobal.UPDATE);
    this.sendNotification(Lobby.MatchScreen.UPDATE);
    this.sendNotification(Lobby.PlayerScreen.UPDATE_GENERAL_INFO);
    this.sendNotification(UpperUINotifications.UPDATE, true);
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TEAM_CREATION);
  }

  private store({ gold, team, applications }: TeamUpdateResponseVO): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    // The balance that is stored is the one that withoutReward makes of the gold, not the server's
    // figure as it came.
    const { type, value } = this.facade.retrieveProxy(LevelProxy).withoutReward(gold);
    this.facade.retrieveProxy(ScoreProxy).setGoodsBalance(type, value);
    // The team is held in three places that have to change together, or the leaderboard would keep
    // the old name and logo.
    if (team) {
      teams.setMyTeam(team);
      teams.addKnownTeam(team);
      this.facade.retrieveProxy(LeaderboardProxy).updateTeam(team);
    }
    // Missing applications leave the stored list alone, whereas an empty array replaces it and has
    // the badge updated.
    if (!applications) return;
    // The applicants' teams are made known before the applications that refer to them are stored.
    for (const application of applications) meetApplicantsTeam(application);
    this.facade.retrieveProxy(TeamApplicationsProxy).setApplications(applications);
    this.sendNotification(TeamRequestsNotifications.UPDATE_NOTIFICATION);
  }
}
