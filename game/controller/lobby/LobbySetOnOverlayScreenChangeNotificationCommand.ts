import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UIProxy } from '#game/model/ui/UIProxy';

/** Lets a window that sent the player to the shop come back when the shop is left. */
export class LobbySetOnOverlayScreenChangeNotificationCommand extends SimpleCommand<string | null> {
  execute({ body }: Notification<string | null>): void {
    this.facade.retrieveProxy(UIProxy).lobbyOnScreenChangeNotification = body;
  }
}
