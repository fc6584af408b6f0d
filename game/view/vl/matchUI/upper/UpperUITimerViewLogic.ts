import type { UpperUITimerVO } from '#game/model/matchUI/vo/UpperUITimerVO';
import { hoursText, minutesText } from '#game/utils/durationTexts';
import { I18n } from '#game/utils/I18n';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

const STARTS_IN = 'scene.game.progress.timerStartsIn';
const ENDS_IN = 'scene.game.progress.timerEndsIn';

/** Counts down to the segment's start, and from there to its end. */
export class UpperUITimerViewLogic extends ViewLogic {
  private data: UpperUITimerVO | undefined;

  setData(data: UpperUITimerVO): void {
    this.data = data;
    this.draw(data);
  }

  /** Also while a minigame hides it, or it would come back with the time at which it went. */
  timerTick(): void {
    if (this.data) this.draw(this.data);
  }

  private draw({ startTs, endTs, tutorial }: UpperUITimerVO): void {
    if (tutorial) this.write(ENDS_IN, '-');
    else if (TimeUtils.currentTime() > startTs) this.write(ENDS_IN, minutesText(TimeUtils.timeUntil(endTs)));
    else this.write(STARTS_IN, hoursText(TimeUtils.timeUntil(startTs)));
  }

  private write(caption: typeof STARTS_IN | typeof ENDS_IN, time: string): void {
    setLabel(this.viewData, 'TextLabel', I18n.get(caption));
    setLabel(this.viewData, 'TimeLabel', time);
  }
}
