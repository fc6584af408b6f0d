/*
 * Shows the player's own card and a countdown while an opponent is sought. The countdown is a
 * chain of one-second timers, of which one at most is pending. Reaching zero raises no event.
 */
import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { Label } from '#engine/text/Label';
import type { PenaltyUIPlayerVO } from '#game/model/penalty/vo/PenaltyStartGameVO';
import { minutesText } from '#game/utils/durationTexts';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { PenaltyGamePlayerUIViewLogic } from '../ui/PenaltyGamePlayerUIViewLogic';

const TIME_PERIOD = 1000;

/** The wait for an opponent. */
export class PenaltyRoomQueueScreenViewLogic extends ViewLogic {
  private readonly myPlayer = new PenaltyGamePlayerUIViewLogic(this.viewData.require('PvpContent/MyPlayer'));
  private readonly label = this.viewData.requireComponent(Label, 'Timer/TimerContainerStartsIn/TimerLabel');
  private timer: Timer | undefined;

  setData(player: PenaltyUIPlayerVO): void {
    this.myPlayer.setData(player);
  }

  startTimer(duration: number): void {
    // The period comes off before the text is set: 3000 shows 2000 at once, then 1000, then 0,
    // where the chain ends.
    const remaining = Math.max(0, duration - TIME_PERIOD);
    this.timer?.cancel();
    this.label.string = minutesText(remaining);
    if (remaining > 0) this.timer = engine.clock.after(TIME_PERIOD, () => this.startTimer(remaining));
  }

  stopTimer(): void {
    this.timer?.cancel();
    this.label.string = '';
  }

  override free(): void {
    // A pending timer would otherwise still call startTimer and write to the label after the page
    // is freed.
    this.timer?.cancel();
    super.free();
  }
}
