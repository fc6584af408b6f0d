/*
 * Fills one team's row in a group table: the base class takes the line first, then the games,
 * wins, draws, losses and points are written to their labels, and a picture shows whether the team
 * goes up.
 */
import { LeagueLeaderboardTeamState } from '#game/constants/leaderboard/LeagueLeaderboardTeamState';
import type { LeaderboardRoomLineViewVO } from '#game/model/leaderboard/vo/LeaderboardRoomLineViewVO';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractTeamLeaderboardLineViewLogic } from '#game/view/vl/leaderboard/AbstractTeamLeaderboardLineViewLogic';

export class GroupLeaderboardLineViewLogic extends AbstractTeamLeaderboardLineViewLogic<LeaderboardRoomLineViewVO> {
  override setData(team: LeaderboardRoomLineViewVO): void {
    super.setData(team);
    const node = this.viewData;
    setLabel(node, 'Right/GamesLabel', team.games);
    setLabel(node, 'Right/WinsLabel', team.wins);
    setLabel(node, 'Right/DrawLabel', team.draws);
    setLabel(node, 'Right/LoseLabel', team.losses);
    setLabel(node, 'Right/PtsLabel', team.points);
    // Only `GOING_UP` selects picture 0; every other state shares picture 1. The picture is set on
    // each call, so a line that is filled again does not keep the previous team's mark.
    const advances = team.state === LeagueLeaderboardTeamState.GOING_UP;
    node.requireComponent(MultiSpriteComponent, 'Left/RiseStatus').selectedSprite = advances ? 0 : 1;
  }
}
