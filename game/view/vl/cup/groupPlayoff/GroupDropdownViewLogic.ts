/*
 * Shows one group's name and, where an avatar is given, a team emblem, and turns a tap anywhere on
 * the entry into `CLICKED`. The event carries no name, so the listener has to know which group the
 * entry stands for.
 */
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';

/** One group in the dropdown; the player's own carries his team's emblem. */
export class GroupDropdownViewLogic extends ViewLogic {
  static readonly CLICKED = 'clicked';

  private emblem: TeamAvatarViewLogic | undefined;

  setData(name: string, avatar: TeamAvatarViewVO | undefined): void {
    setLabel(this.viewData, 'Label', I18n.get('popup.groupPlayoffScreen.groupLabel', { value: name }));
    // The emblem's view is made at the first avatar and then kept; later calls, even without an
    // avatar, go to the same one.
    if (avatar) this.emblem ??= new TeamAvatarViewLogic(this.viewData.require('Avatar'));
    this.emblem?.setData(avatar);
  }

  /**
   * Runs before `emblem` is initialised, so it may use only the node and statics.
   */
  protected override registerListeners(): void {
    this.dispatchOnTap(this.viewData, GroupDropdownViewLogic.CLICKED);
  }
}
