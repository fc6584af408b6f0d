/*
 * Shows one rival: his avatar goes to a loader that holds both the sprite and the premium node,
 * his name and level go to labels, with a fallback text where either is null or undefined.
 */
import type { DuelPlayerVO } from '#game/model/minigame/duel/vo/DuelPlayerVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class DuelMinigameUIAvatarViewLogic extends ViewLogic {
  private readonly picture = new AvatarLoader(this.viewData.require('Avatar/Sprite'), this.viewData.require('Premium'));

  setData({ avatar, name, level }: DuelPlayerVO): void {
    this.picture.load(avatar);
    setLabel(this.viewData, 'NameLabel', name ?? '');
    setLabel(this.viewData, 'Level/Label', level ?? '');
  }
}
