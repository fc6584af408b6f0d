/*
 * Writes a match's time to a label and switches between a scheduled and a live icon. Each setData
 * call works out the state afresh from the start time and the current time, so the owner has to
 * call it repeatedly to keep the clock moving. Tutorial mode overrides the time, and must be set
 * before the setData call that should show it.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { minutesText } from '#game/utils/durationTexts';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

const PATHS = { time: 'TimeLayout/TimeLabel', scheduled: 'TimeLayout/ScheduledIcon', live: 'TimeLayout/LiveIcon' };

/** A match's clock: the time of its kick-off, and from then on the time played. */
export class LobbyMatchTimerViewLogic extends ViewLogic {
  protected readonly timeLabel: Label;
  protected isTutorialMode = false;
  private readonly scheduledIcon: Node;
  private readonly liveIcon: Node | undefined;
  private readonly daysLabel = this.viewData.find('DaysLabel')?.getComponent(Label);

  /**
   * The paths can be replaced for a node built differently. The label and the scheduled icon must
   * exist, while the live icon and the days label may be absent.
   */
  constructor(
    node: Node,
    private readonly hour12: boolean,
    paths = PATHS,
  ) {
    super(node);
    this.timeLabel = node.requireComponent(Label, paths.time);
    this.scheduledIcon = node.require(paths.scheduled);
    this.liveIcon = node.find(paths.live);
  }

  setData(finished: boolean, start: number, now = TimeUtils.currentTime()): void {
    this.setActive(!finished);
    if (finished) return;
    // A start time equal to now already counts as live, with a played time of 0. Tutorial mode is
    // never live, however long ago the match began.
    const isLive = !this.isTutorialMode && start <= now;
    this.setIconLive(isLive);
    if (this.isTutorialMode) this.write('-');
    else if (isLive) this.write(minutesText(now - start));
    else this.write(TimeParser.parseToLocaleHours(start, this.hour12), TimeParser.distanceInDays(now, start));
  }

  setTutorialMode(on: boolean): void {
    this.isTutorialMode = on;
  }

  setIconLive(live: boolean): void {
    this.scheduledIcon.active = !live;
    if (this.liveIcon) this.liveIcon.active = live;
  }

  setActive(on: boolean): void {
    this.viewData.active = on;
  }

  /**
   * Live and tutorial texts leave out daysAhead, so the days label is then written for 0 days and
   * does not keep an older value.
   */
  private write(time: string, daysAhead = 0): void {
    this.timeLabel.string = time;
    if (this.daysLabel) this.daysLabel.string = TimeParser.getDaysLabelText(daysAhead);
  }
}
