/*
 * Builds the store's node, hangs it in whichever container is there and registers a mediator over
 * it. The closing UPDATE leads to UpdateStoreCommand, which sends the products out.
 */
import type { Node } from '#engine/core/Node';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { LoadingSceneMediator } from '#game/view/mediators/loading/LoadingSceneMediator';
import { LobbyShopScreenMediator } from '#game/view/mediators/store/LobbyShopScreenMediator';
import { StoreMediator } from '#game/view/mediators/store/StoreMediator';
import { StoreViewLogic } from '#game/view/vl/store/StoreViewLogic';

export class CreateStoreCommand extends SimpleCommand {
  execute(): void {
    const container = this.findContainer();
    // A request without a container, or while a store already stands, is dropped, so a second
    // store is never laid over the first.
    if (!container || this.facade.hasMediator(StoreMediator)) return;
    const node = BundleAssetsLoader.instantiate(AssetsNames.STORE);
    container.addChild(node);
    this.facade.registerMediator(new StoreMediator(new StoreViewLogic(node)));
    // Comes after the registration, so that the mediator is in place before SET_DATA goes out.
    this.sendNotification(StoreNotifications.UPDATE);
  }

  /** In the lobby the store is a screen; on the loading scene it lies over the team wizard. */
  private findContainer(): Node | undefined {
    // The lobby's container wins; the loading scene is asked if the shop screen or its container
    // is missing.
    const shop = this.facade.retrieveMediator(LobbyShopScreenMediator);
    return shop?.container ?? this.facade.retrieveMediator(LoadingSceneMediator)?.shopContainer;
  }
}
