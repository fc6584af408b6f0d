/*
 * Shows a team's header and one row for each member. setData redraws everything, updatePlayer
 * redraws one row and the header's level, and timerTick only the last-seen texts. Rows are reused
 * by position, so a row belongs to a member only until the next update.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { TeamUpdatePlayerVO } from '#game/model/team/vo/TeamUpdatePlayerVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { isSameId } from '#game/utils/isSameId';
import { discard } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { ExtendedTeamHeaderViewLogic } from '#game/view/vl/team/ExtendedTeamHeaderViewLogic';
import { TeamInfoPlayerViewLogic } from './TeamInfoPlayerViewLogic';

/** A team's header over its member list. */
export class TeamInfoViewLogic extends ViewLogic {
  protected readonly _headerController = new ExtendedTeamHeaderViewLogic(this.viewData.require('TeamHeader'));
  /** The path of the rows' prefab, which must be loaded. */
  protected readonly rowLayout: string = AssetsNames.LOBBY_TEAM_INFO_LINE;
  protected _data: TeamViewVO | undefined;

  private readonly list = this.viewData.require('ScrollView/Mask/Content');
  private rows: TeamInfoPlayerViewLogic[] = [];

  setData(team: TeamViewVO): void {
    this._data = team;
    this._headerController.setData(team);
    this.updateView(team);
  }

  updatePlayer({ teamLevel, player }: TeamUpdatePlayerVO): void {
    const row = this.rows.find(({ id }) => isSameId(id, player.id));
    // A player without a row changes nothing, not even the team level in the header.
    if (!row) return;
    this._headerController.setLevel(teamLevel);
    row.setData(player);
  }

  /** Renews the last-seen texts. */
  timerTick(): void {
    for (const row of this.rows) row.timerTick();
  }

  protected updateView({ members = [], isCaptain }: TeamViewVO): void {
    // Rows are rebuilt only when the count changes: 20 members after 20 reuse the rows, 19 after
    // 20 discard all and create 19. A missing member list counts as empty.
    if (members.length !== this.rows.length) {
      for (const row of this.rows) discard(row);
      this.rows = members.map(() => this.createPlayer());
    }
    this.rows.forEach((row, index) => {
      // Has to precede setData, which reads the flag to show or hide the edit button.
      row.setEditableByPlayer(isCaptain);
      row.setData(members[index]);
    });
  }

  protected createPlayer(): TeamInfoPlayerViewLogic {
    // rowLayout is read at this late point so that a subclass's value counts. During the base
    // constructor the subclass field would not be set yet.
    const node = BundleAssetsLoader.instantiate(this.rowLayout);
    this.list.addChild(node);
    return new TeamInfoPlayerViewLogic(node);
  }
}
