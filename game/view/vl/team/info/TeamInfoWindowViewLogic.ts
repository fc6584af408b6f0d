/*
 * Shows the team list with a row prefab of its own, and reports its close and back buttons as the
 * same BACK_CLICKED event.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { TeamInfoViewLogic } from './TeamInfoViewLogic';

export class TeamInfoWindowViewLogic extends TeamInfoViewLogic {
  static readonly BACK_CLICKED = 'backClicked';

  protected override readonly rowLayout = AssetsNames.LOADING_TEAM_INFO_LINE;

  protected override registerListeners(): void {
    this.dispatchOnFirstTap(['CloseButton', 'Footer/BackButton'], TeamInfoWindowViewLogic.BACK_CLICKED);
  }
}
