/*
 * Gives the member dialogs their shared parts: switching the whole node on and off, and filling in
 * avatar and name. Paths are looked up below the Content node, so a subclass's layout must have
 * the avatar and label nodes there.
 */
import type { TeamPlayerViewVO } from '#game/model/team/vo/TeamPlayerViewVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** A dialog of the team screen that shows one member's face and name. */
export abstract class AbstractMemberDialogViewLogic extends ViewLogic {
  protected readonly content = this.viewData.require('Content');
  private readonly picture = new AvatarLoader(
    this.content.require('Avatar/Mask/Sprite'),
    this.content.require('Avatar/Premium'),
  );

  setActive(isShown: boolean): void {
    this.viewData.active = isShown;
  }

  protected showMember({ avatar, name }: TeamPlayerViewVO): void {
    this.picture.load(avatar);
    setLabel(this.content, 'NameLabel', name);
  }
}
