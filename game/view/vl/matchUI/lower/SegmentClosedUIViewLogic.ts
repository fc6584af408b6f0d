/*
 * Sets the title of the banner and switches it on or off.
 */
import type { FinishSegmentVO } from '#game/model/game/vo/FinishSegmentVO';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** The banner that takes the controls' place when time is over. */
export class SegmentClosedUIViewLogic extends ViewLogic {
  setMatchOverMode({ matchOver, penalty }: FinishSegmentVO): void {
    // The end of the match outranks the penalty: with both set the title is titleMatch. Without
    // matchOver, penalty gives titleRegularTime and its absence titleSegment.
    const upcoming = penalty ? 'titleRegularTime' : 'titleSegment';
    setLabel(
      this.viewData,
      'TitleLabel',
      I18n.get(`scene.game.segmentClosedUI.${matchOver ? 'titleMatch' : upcoming}`),
    );
  }

  setActive(active: boolean): void {
    this.viewData.active = active;
  }
}
