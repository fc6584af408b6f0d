/*
 * Puts a player's name and avatar on a card; the queue page, the result page and the bar at the
 * top of the shoot-out use it alike.
 */
import type { PenaltyUIPlayerVO } from '#game/model/penalty/vo/PenaltyStartGameVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class PenaltyGamePlayerUIViewLogic extends ViewLogic {
  private readonly avatar = new AvatarLoader(this.viewData.require('Avatar/Sprite'));

  /**
   * Leaves the badge alone, so a page that has one must call setWinner itself.
   */
  setData({ name, avatar }: PenaltyUIPlayerVO): void {
    setLabel(this.viewData, 'NameContent/Label', name);
    this.avatar.load(avatar);
  }

  /** Only the result page has the badge. */
  setWinner(isWinner: boolean): void {
    this.viewData.require('WinnerBadge').active = isWinner;
  }
}
