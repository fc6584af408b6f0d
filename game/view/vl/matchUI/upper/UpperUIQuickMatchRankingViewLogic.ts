/*
 * Writes the online count its owner hands in, and dispatches CLICKED when its own node is tapped.
 */
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class UpperUIQuickMatchRankingViewLogic extends ViewLogic {
  static readonly CLICKED = 'clicked';

  setOnline(count: number): void {
    setLabel(this.viewData, 'Online/OnlineCount', count);
  }

  protected override registerListeners(): void {
    this.dispatchOnTap(this.viewData, UpperUIQuickMatchRankingViewLogic.CLICKED);
  }
}
