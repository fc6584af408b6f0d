import type { UpperUITimerVO } from '#game/model/matchUI/vo/UpperUITimerVO';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';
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

  timerTick(): void {
    if (this.data && this.viewData.activeInHierarchy) this.draw(this.data);
  }

  private draw({ startTs, endTs, tutorial }: UpperUITimerVO): void {
    const now = TimeUtils.currentTime();
    const until = (time: number, pattern: string) => TimeParser.parseByPattern(Math.max(time - now, 0), pattern, true);
    if (tutorial) this.write(ENDS_IN, '-');
    else if (now > startTs) this.write(ENDS_IN, until(endTs, TimeParser.PATTERN_MINUTES));
    else this.write(STARTS_IN, until(startTs, TimeParser.PATTERN_HOURS));
  }

  private write(caption: typeof STARTS_IN | typeof ENDS_IN, time: string): void {
    setLabel(this.viewData, 'TextLabel', I18n.get(caption));
    setLabel(this.viewData, 'TimeLabel', time);
  }
}
