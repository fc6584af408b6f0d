/*
 * Fills a team's line with wins and a league icon, on top of the rank, name, emblem and level that
 * the base classes write.
 */
import { Label } from '#engine/text/Label';
import type { LeaderboardGlobalLineViewVO } from '#game/model/leaderboard/vo/LeaderboardGlobalLineViewVO';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractTeamLeaderboardLineViewLogic } from '#game/view/vl/leaderboard/AbstractTeamLeaderboardLineViewLogic';
import { LeagueIconLoader } from '#game/view/vl/team/LeagueIconLoader';

export class LeaderboardGlobalLineViewLogic extends AbstractTeamLeaderboardLineViewLogic<LeaderboardGlobalLineViewVO> {
  /**
   * Assigned only after the base constructor has run, so setData, which writes the level here,
   * must wait until construction is complete.
   */
  protected override readonly _starsLabel = this.viewData.requireComponent(Label, 'Right/LabelStars');
  private readonly leagueIcon = new LeagueIconLoader(this.viewData.require('Right/LeagueIcon'));

  override setData(team: LeaderboardGlobalLineViewVO): void {
    super.setData(team);
    setLabel(this.viewData, 'Right/LabelWins', team.wins);
    this.leagueIcon.loadLeague(team.league);
  }
}
