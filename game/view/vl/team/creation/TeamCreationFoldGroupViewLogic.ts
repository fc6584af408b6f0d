import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** A header that is always there, over content that shows only while the group is unfolded. */
export abstract class TeamCreationFoldGroupViewLogic extends ViewLogic {
  static readonly CLICKED = 'clicked';
  static readonly DATA_UPDATED = 'dataUpdated';

  setUnfolded(isUnfolded: boolean): void {
    this.viewData.require('Content').active = isUnfolded;
    this.viewData.require('Header/Arrow').scaleY = isUnfolded ? -1 : 1;
    this.viewData.requireComponent(MultiSpriteComponent).selectedSprite = Number(isUnfolded);
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('Header', TeamCreationFoldGroupViewLogic.CLICKED);
  }
}
