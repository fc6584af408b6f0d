/*
 * Fills the reward part of the window and connects its share and close buttons, both from setData,
 * so these events are not raised before it has run.
 */
import type { AddFriendsPopupVO } from '#game/model/sharing/vo/AddFriendsPopupVO';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';
import { showReward } from '#game/view/vl/ui/showReward';

export class AddFriendsWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly SHARE_CLICKED = 'shareClicked';
  static readonly CLOSE_CLICKED = 'closeClicked';

  /** Call it once; the buttons work from then on. */
  setData({ reward }: AddFriendsPopupVO): void {
    // Without a reward the layout stays as the scene has it.
    if (reward) showReward(this.viewData.require('Content/RewardLayout'), reward);
    this.dispatchOnTap('Content/Button', AddFriendsWindowViewLogic.SHARE_CLICKED);
    this.dispatchOnTap('Content/CloseButton', AddFriendsWindowViewLogic.CLOSE_CLICKED);
  }
}
