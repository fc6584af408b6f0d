import { Label } from '#engine/text/Label';
import { TimeParser } from '#game/utils/TimeParser';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** The heading over the matches of a later day. */
export class LobbyMatchSeparatorViewLogic extends ViewLogic {
  setDays(daysAhead: number): void {
    this.viewData.requireComponent(Label, 'Label').string = TimeParser.getDaysLabelText(daysAhead);
  }
}
