import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UIProxy } from '#game/model/ui/UIProxy';

export class HandleLobbyOverlayScreenUpdatedCommand extends SimpleCommand {
  execute(): void {
    const ui = this.facade.retrieveProxy(UIProxy);
    const waiting = ui.lobbyOnScreenChangeNotification;
    // Taken first: its receiver may switch the overlay again, which would send it for ever.
    ui.lobbyOnScreenChangeNotification = null;
    if (waiting) this.sendNotification<string>(waiting);
    this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING);
  }
}
