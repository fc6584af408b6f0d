import { Label } from '#engine/text/Label';
import type { DuelPlayerVO } from '#game/model/minigame/vo/DuelPlayerVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

export class DuelMinigameUIAvatarViewLogic extends ViewLogic {
  private readonly picture = new AvatarLoader(this.viewData.require('Avatar/Sprite'), this.viewData.require('Premium'));

  setData({ avatar, name, level }: DuelPlayerVO): void {
    this.picture.load(avatar);
    this.viewData.requireComponent(Label, 'NameLabel').string = name ?? '';
    this.viewData.requireComponent(Label, 'Level/Label').string = String(level ?? '');
  }
}
