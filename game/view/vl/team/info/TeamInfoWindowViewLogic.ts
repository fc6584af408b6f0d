import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Event } from '#game/view/vl/core/Event';
import { TeamInfoViewLogic } from './TeamInfoViewLogic';

export class TeamInfoWindowViewLogic extends TeamInfoViewLogic {
  static readonly BACK_CLICKED = 'backClicked';

  protected override readonly rowLayout = AssetsNames.LOADING_TEAM_INFO_LINE;
  private _locked = false;

  protected override registerListeners(): void {
    this.onTap('CloseButton', this.onBackClicked);
    this.onTap('Footer/BackButton', this.onBackClicked);
  }

  private onBackClicked(): void {
    if (this._locked) return;
    this._locked = true;
    this.dispatchEvent(new Event(TeamInfoWindowViewLogic.BACK_CLICKED));
  }
}
