/*
 * Fills one row of the boots ranking. The base class takes the player first, then the row adds the
 * score, the team's emblem, the avatar and the team id for the info button. Rows are reused, so
 * setData writes these parts anew for each player, and free drops the avatar before the base class
 * lets the row go.
 */
import type { LeaderboardGoldenBootLineViewVO } from '#game/model/goldenBoot/vo/LeaderboardGoldenBootLineViewVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractLeaderboardLineViewLogic } from '#game/view/vl/leaderboard/AbstractLeaderboardLineViewLogic';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';

export class LeaderboardGoldenBootLineViewLogic extends AbstractLeaderboardLineViewLogic<LeaderboardGoldenBootLineViewVO> {
  /**
   * Public because the list that holds the row forwards this button's event as its own.
   */
  readonly teamButton = new TeamInfoButtonViewLogic(this.viewData.require('Right/TeamLogoContainer'));

  private readonly emblem = new TeamAvatarViewLogic(this.viewData.require('Right/TeamLogoContainer/TeamLogo'));
  private readonly avatar = new AvatarLoader(
    this.viewData.require('Center/AvatarContent/Avatar/Sprite'),
    this.viewData.require('Center/AvatarContent/Premium'),
  );

  override setData(player: LeaderboardGoldenBootLineViewVO): void {
    super.setData(player);
    setLabel(this.viewData, 'Right/LabelBoots', player.score);
    this.emblem.setData(player.teamAvatar);
    this.avatar.load(player.avatar);
    this.teamButton.setData(player.teamId);
  }

  /** The node goes on to another player, on whom a picture that is still loading must not land. */
  override free(): void {
    this.avatar.loadResource(undefined);
    super.free();
  }
}
