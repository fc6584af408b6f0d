/*
 * Puts up the loading overlay when the connection is bad and overlay mode is on. The hasOverlay
 * flag keeps a repeated notification from adding a second one.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { NetworkProxy } from '#game/model/network/NetworkProxy';

export class HandleBadConnectionCommand extends SimpleCommand {
  execute(): void {
    const network = this.facade.retrieveProxy(NetworkProxy);
    if (!network.overlayMode || network.hasOverlay) return;
    network.hasOverlay = true;
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
  }
}
