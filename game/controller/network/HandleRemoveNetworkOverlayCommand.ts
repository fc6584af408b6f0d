/*
 * Takes the loading overlay down again and clears the hasOverlay flag. It acts only in overlay
 * mode, with the overlay up and no services left in the network proxy.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { NetworkProxy } from '#game/model/network/NetworkProxy';

export class HandleRemoveNetworkOverlayCommand extends SimpleCommand {
  execute(): void {
    const network = this.facade.retrieveProxy(NetworkProxy);
    if (!network.overlayMode || !network.hasOverlay || network.hasServices()) return;
    network.hasOverlay = false;
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
  }
}
