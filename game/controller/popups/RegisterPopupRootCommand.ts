/*
 * Takes the popup root prefab from the loader and passes it on as REGISTER_ROOT_PREFAB. The prefab
 * is not instantiated here, and its asset has to be loaded beforehand.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';

export class RegisterPopupRootCommand extends SimpleCommand {
  execute(): void {
    const prefab = this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(AssetsNames.POPUP_ROOT);
    this.sendNotification(PopupsNotifications.REGISTER_ROOT_PREFAB, prefab);
  }
}
