import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { PopupsManagerProxy } from '#game/model/popups/PopupsManagerProxy';

export class CloseAllPopupsCommand extends SimpleCommand {
  execute(): void {
    const popups = this.facade.retrieveProxy(PopupsManagerProxy);
    const hadMessage = popups.hasPopup(MediatorNames.MESSAGE_POPUP);
    // Each close brings the next waiting popup on screen.
    while (popups.getScreenPopups().length > 0) {
      this.sendNotification(PopupsNotifications.CLOSE_POPUP_BY_NAME, popups.getScreenPopups()[0]);
    }
    // The buttons that would have lifted the message's block are gone.
    if (hadMessage) this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, OverlayRequests.MESSAGE);
  }
}
