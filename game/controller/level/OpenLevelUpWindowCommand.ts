/*
 * Creates the level-up window from its loaded prefab, fills it with the rewards and the new level,
 * registers its mediator and starts its appearance. It runs as a step of the level-up scenario,
 * which loads the prefab beforehand.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { LevelUpWindowMediator } from '#game/view/mediators/level/LevelUpWindowMediator';
import { LevelUpWindowViewLogic } from '#game/view/vl/level/LevelUpWindowViewLogic';
import { shownRewards } from './shownRewards';

export class OpenLevelUpWindowCommand extends SimpleCommand {
  execute(): void {
    const prefab = this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(AssetsNames.LEVEL_UP_WINDOW);
    // With no prefab no mediator is registered, and the scenario then runs through without pausing
    // for a window.
    if (!prefab) return;
    const view = new LevelUpWindowViewLogic(prefab.instantiate());
    view.setData({ rewards: shownRewards(), level: this.facade.retrieveProxy(PlayerProxy).level });
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new LevelUpWindowMediator(view));
    view.playAppearance();
  }
}
