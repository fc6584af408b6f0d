/*
 * Builds the window in which the player chooses a present. The presents of the current action are
 * joined with the player's team name and avatar, shuffled, set on the view and registered with its
 * mediator.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { PresentActionWindowMediator } from '#game/view/mediators/minigame/present/PresentActionWindowMediator';
import { PresentActionWindowViewLogic } from '#game/view/vl/minigame/present/PresentActionWindowViewLogic';

export class CreatePresentActionViewCommand extends SimpleCommand {
  execute(): void {
    const team = this.facade.retrieveProxy(TeamProxy).getMyTeam();
    // Without an action or presents the list is empty, and the window is built with no options.
    const presents = this.facade.retrieveProxy(GameActionProxy).minigame.action?.presentInfo ?? [];
    // The team fields come after the spread, so they replace fields of the same name in a present.
    // Without a team they are undefined.
    const options = presents.map((present) => ({
      ...present,
      teamName: team?.name,
      teamAvatar: team?.createAvatar(),
    }));
    const view = new PresentActionWindowViewLogic(BundleAssetsLoader.instantiate(AssetsNames.PRESENT_WINDOW));
    // After shuffling, a place in the window is no index into presentInfo.
    view.setData(ArrayUtils.shuffle(options));
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new PresentActionWindowMediator(view));
  }
}
