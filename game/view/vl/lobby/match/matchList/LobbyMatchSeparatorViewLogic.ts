import { TimeParser } from '#game/utils/TimeParser';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** The heading over the matches of a later day. */
export class LobbyMatchSeparatorViewLogic extends ViewLogic {
  setDays(daysAhead: number): void {
    setLabel(this.viewData, 'Label', TimeParser.getDaysLabelText(daysAhead));
  }
}
