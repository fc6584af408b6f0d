import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GroupPlayoffNotifications } from '#game/constants/cup/GroupPlayoffNotifications';
import { createUnavailableRoom } from '#game/model/cup/vo/GroupPlayoffVO';

/** Whatever the failure, the cup is shown as one that has not begun. */
export class HandleGroupPlayoffResponseErrorCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(GroupPlayoffNotifications.HANDLE_RESPONSE, createUnavailableRoom());
  }
}
