/*
 * Fills a team's line with its results and marks the leading places with medals instead of a
 * number.
 */
import { Label } from '#engine/text/Label';
import type { LeaderboardRoomLineViewVO } from '#game/model/leaderboard/vo/LeaderboardRoomLineViewVO';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractTeamLeaderboardLineViewLogic } from '#game/view/vl/leaderboard/AbstractTeamLeaderboardLineViewLogic';

export class LeaderboardRoomLineViewLogic extends AbstractTeamLeaderboardLineViewLogic<LeaderboardRoomLineViewVO> {
  protected override readonly _starsLabel = this.viewData.requireComponent(Label, 'Center/LabelStars');

  override setData(team: LeaderboardRoomLineViewVO): void {
    super.setData(team);
    const node = this.viewData;
    setLabel(node, 'Right/LabelGames', team.games);
    setLabel(node, 'Right/LabelWins', team.wins);
    setLabel(node, 'Right/LabelDraws', team.draws);
    setLabel(node, 'Right/LabelLosses', team.losses);
    setLabel(node, 'Right/LabelPoints', team.points);

    const medals = node.require('Left/Medals').children;
    // Medals are matched by node name: rank 2 lights "Medal_2" and turns the others off, which
    // also resets a reused line.
    for (const medal of medals) medal.active = medal.name === `Medal_${team.rank}`;
    // The number appears only past the medals. With three of them, rank 3 hides it and rank 4
    // shows it.
    this.rankLabel.node.active = team.rank > medals.length;
    // The state serves directly as the sprite's index.
    node.requireComponent(MultiSpriteComponent).selectedSprite = team.state;
    node.require('Center/MyTeamGlow').active = team.isMy;
  }
}
