/*
 * Writes a reward's amount into a label and reports taps on the button while the window is
 * unlocked. It starts locked, so the owner has to call setLocked(false) before a tap gets through.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { Event } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { NumberParser } from '#game/utils/NumberParser';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';

export class StoreEnergyRewardWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly BUTTON_CLICKED = 'buttonClicked';

  /** The tap passes no input gate, so the window holds it back itself while it moves. */
  private isLocked = true;

  setLocked(isLocked: boolean): void {
    this.isLocked = isLocked;
  }

  /**
   * Without a reward the label is emptied, so no earlier text stays behind.
   */
  setData(reward: GoodsRewardVO | undefined): void {
    const text =
      reward && I18n.get('popup.storeEnergyReward.rewardText', { value: NumberParser.parseNumber(reward.value) });
    setLabel(this.viewData, 'Content/RewardLabel', text ?? '');
  }

  protected override registerListeners(): void {
    // The lock is read when the tap comes; a tap on a locked window is dropped, not kept for
    // later.
    this.onTap('Content/Button', () => {
      if (!this.isLocked) this.dispatchEvent(new Event(StoreEnergyRewardWindowViewLogic.BUTTON_CLICKED));
    });
  }
}
