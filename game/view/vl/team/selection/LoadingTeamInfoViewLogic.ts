/*
 * Extends the general team panel with a join button, a back button and a price. Team data goes to
 * the inherited panel and to the button, while the price arrives separately and concerns the
 * button alone. The panel is reused from one team to the next.
 */
import type { Node } from '#engine/core/Node';
import { ScrollView } from '#engine/ui/ScrollView';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { TeamInfoViewLogic } from '#game/view/vl/team/info/TeamInfoViewLogic';
import { TeamJoinButtonViewLogic } from './TeamJoinButtonViewLogic';

/** A team on offer with its members. Besides its own event it raises those of its button. */
export class LoadingTeamInfoViewLogic extends TeamInfoViewLogic {
  static readonly BACK_CLICKED = 'backClicked';

  readonly button = this.viewData.require('Footer/JoinButton');
  /**
   * Subclass fields are set after the base constructor has run, so base code sees this layout in
   * later calls such as `setData`, not during construction.
   */
  protected override readonly rowLayout = AssetsNames.LOADING_TEAM_INFO_LINE;
  private readonly joinButton = new TeamJoinButtonViewLogic(this.button);

  constructor(node: Node) {
    super(node);
    this.dispatchOnTap('CloseButton', LoadingTeamInfoViewLogic.BACK_CLICKED);
    for (const name of TeamJoinButtonViewLogic.EVENTS) this.forward(this.joinButton, name);
  }

  override setData(team: TeamViewVO): void {
    super.setData(team);
    // The button puts back the price it had, so a new team does not need another `setPrice`.
    this.joinButton.setData(team);
    // The scroll position would otherwise stay where the reader of the previous team left it.
    this.viewData.requireComponent(ScrollView, 'ScrollView').scrollToTop();
  }

  setPrice(price: TeamPriceVO | null): void {
    this.joinButton.setPrice(price);
  }
}
