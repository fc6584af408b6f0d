/*
 * Shows the state of the transfer window, a countdown and the number of free transfers. `setData`
 * stores the moment the countdown runs to, and `timerTick` works out the time left from it. No
 * timer is started here, so the owner has to call `timerTick` for the label to move.
 */
import type { TeamTransferWindowVO } from '#game/model/team/vo/TeamTransferWindowVO';
import { daysText } from '#game/utils/durationTexts';
import { I18n } from '#game/utils/I18n';
import { TimeUtils } from '#game/utils/TimeUtils';
import { Colors } from '#game/view/Colors';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** Whether the season's transfer window is open, for how long, and how many transfers are still free. */
export class TeamTransferHeaderViewLogic extends ViewLogic {
  private countdownEnd = 0;

  /**
   * A missing number of free transfers is shown as 0.
   */
  setData({ open, time, freeTransfers = 0 }: TeamTransferWindowVO): void {
    const node = this.viewData;
    const status = setLabel(
      node,
      'StatusLabel',
      I18n.get(open ? 'scene.lobby.transfer.open' : 'scene.lobby.transfer.closed'),
    );
    status.node.color = open ? Colors.LABEL_LIGHT_GREEN : Colors.LABEL_LIGHT_RED;
    setLabel(node, 'TimerCaption', I18n.get(open ? 'scene.lobby.transfer.closesIn' : 'scene.lobby.transfer.openIn'));
    setLabel(node, 'FreeTransfersLabel', I18n.get('scene.lobby.transfer.freeTransfers', { value: freeTransfers }));
    // One moment serves both states: the closing time while the window is open, the opening time
    // while it is closed. It must be stored before the tick below, which reads it.
    this.countdownEnd = time;
    this.timerTick();
  }

  timerTick(): void {
    // Computed afresh from the end moment and not counted down, so late or skipped ticks add no
    // error.
    setLabel(this.viewData, 'TimerLabel', daysText(TimeUtils.timeUntil(this.countdownEnd), ':'));
  }
}
