import { Label } from '#engine/text/Label';
import type { LeaderboardPenaltyLineViewVO } from '#game/model/penalty/vo/LeaderboardPenaltyViewVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractLeaderboardLineViewLogic } from '#game/view/vl/leaderboard/AbstractLeaderboardLineViewLogic';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';

export class LeaderboardPenaltyLineViewLogic extends AbstractLeaderboardLineViewLogic<LeaderboardPenaltyLineViewVO> {
  private readonly player = this.viewData.require('Player');
  private readonly avatar = new AvatarLoader(
    this.player.require('Avatar/Mask/Sprite'),
    this.player.require('Avatar/Premium'),
  );
  private readonly flag = new CountryFlagViewLogic(this.player.require('Layout/Flag'));
  private readonly rewards = new RewardListViewLogic(this.player.require('RewardsContainer'));

  override setData(line: LeaderboardPenaltyLineViewVO): void {
    super.setData(line);
    setLabel(this.viewData, 'Score/Label', line.score);
    this.avatar.load(line.avatar);
    this.flag.loadFlag(line.country);
    this.rewards.setData(line.rewards);
    this.rewards.setActive(line.qualified);
    this.player.require('NotQualifiedLabel').active = !line.qualified;
  }

  protected override get rankLabel(): Label {
    return this.viewData.requireComponent(Label, 'Position/Label');
  }

  protected override get nameLabel(): Label {
    return this.viewData.requireComponent(Label, 'Player/Layout/Label');
  }
}
