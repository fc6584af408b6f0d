/*
 * Takes the running application down and asks for the loading scene again. StartupCommand is not
 * run here, so the registered proxies live on.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { SocketNotifications } from '#game/constants/network/SocketNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';

/** Starts over at the loading scene. */
export class ReloadApplicationCommand extends SimpleCommand {
  execute(): void {
    // State that must not outlast a reload has to be cleared in a proxy's onReload, as the same
    // instances are used again.
    for (const proxy of this.facade.listProxies()) proxy.onReload();
    this.sendNotification(SceneNotifications.REMOVE_CURRENT_SCENE);
    this.sendNotification(SocketNotifications.DISCONNECT_SOCKETS);
    this.sendNotification(LoadingSceneNotifications.LOAD_SCENE);
  }
}
