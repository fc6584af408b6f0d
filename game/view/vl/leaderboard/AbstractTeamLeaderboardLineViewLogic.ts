import type { Label } from '#engine/text/Label';
import type { AbstractTeamLeaderboardLineViewVO } from '#game/model/leaderboard/vo/AbstractTeamLeaderboardLineViewVO';
import { TeamAvatarViewLogic } from '../team/TeamAvatarViewLogic';
import { AbstractLeaderboardLineViewLogic } from './AbstractLeaderboardLineViewLogic';

export abstract class AbstractTeamLeaderboardLineViewLogic<
  Data extends AbstractTeamLeaderboardLineViewVO = AbstractTeamLeaderboardLineViewVO,
> extends AbstractLeaderboardLineViewLogic<Data> {
  /** Set by a line that shows the team's level. */
  protected readonly _starsLabel: Label | undefined;
  private readonly emblem = new TeamAvatarViewLogic(this.viewData.require('Center/TeamIcon'));

  override setData(data: Data): void {
    super.setData(data);
    this.setLevel(data.level);
    this.emblem.setData(data.teamLogo);
  }

  /** Also changes the record, which the list keeps for when the line comes back. */
  setLevel(level: number): void {
    if (this.data) this.data.level = level;
    if (this._starsLabel) this._starsLabel.string = String(level);
  }
}
