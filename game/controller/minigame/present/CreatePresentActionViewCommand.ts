import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import type { PresentInfoVO } from '#game/model/minigame/present/vo/PresentInfoVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { PresentActionWindowMediator } from '#game/view/mediators/minigame/present/PresentActionWindowMediator';
import { PresentActionWindowViewLogic } from '#game/view/vl/minigame/present/PresentActionWindowViewLogic';

export class CreatePresentActionViewCommand extends SimpleCommand {
  execute(): void {
    const team = this.facade.retrieveProxy(TeamProxy).getMyTeam();
    const presents = this.facade.retrieveProxy(GameActionProxy).minigame.action?.presentInfo ?? [];
    const options = presents.map((present) => ({
      ...present,
      avatar: faceOf(present, team),
      teamName: team?.name,
      teamAvatar: team?.createAvatar(),
    }));
    const view = new PresentActionWindowViewLogic(BundleAssetsLoader.instantiate(AssetsNames.PRESENT_WINDOW));
    view.setData(ArrayUtils.shuffle(options));
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new PresentActionWindowMediator(view));
  }
}

/** A present names no built-in character, but the team's list has that of a mate without a picture of his own. */
function faceOf({ name, avatar }: PresentInfoVO, team: TeamVO | undefined): AvatarVO {
  const skinId = team?.players.find((mate) => mate.name === name)?.avatar?.skinId;
  return new AvatarVO(avatar.url, skinId, avatar.premiumUntil);
}
