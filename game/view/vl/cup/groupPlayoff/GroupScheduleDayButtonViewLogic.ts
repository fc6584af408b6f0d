/*
 * Shows one day as a two-line button with two looks, 'Normal' and 'Active', which are separate
 * subtrees switched by visibility, and reports a tap without saying which day it was.
 */
import type { GroupScheduleDayViewVO } from '#game/model/cup/vo/GroupScheduleDayViewVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class GroupScheduleDayButtonViewLogic extends ViewLogic {
  static readonly CLICKED = 'clicked';

  setData({ topText, bottomText }: GroupScheduleDayViewVO): void {
    // Both looks get the texts, so `setActive` can swap them later without needing the data again.
    for (const state of ['Normal', 'Active']) {
      setLabel(this.viewData, `${state}/TopLabel`, topText);
      setLabel(this.viewData, `${state}/MainLabel`, bottomText);
    }
  }

  setActive(isActive: boolean): void {
    this.viewData.require('Active').active = isActive;
    this.viewData.require('Normal').active = !isActive;
  }

  protected override registerListeners(): void {
    this.dispatchOnTap(this.viewData, GroupScheduleDayButtonViewLogic.CLICKED);
  }
}
