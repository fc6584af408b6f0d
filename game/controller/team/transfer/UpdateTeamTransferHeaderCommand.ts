/*
 * Builds the window data anew from TransferWindowProxy and sends it under the key window, so the
 * header can be redrawn without the offers.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';

export class UpdateTeamTransferHeaderCommand extends SimpleCommand {
  execute(): void {
    const window = this.facade.retrieveProxy(TransferWindowProxy).createTransferWindowData();
    this.sendNotification(TeamTransferNotifications.SET_DATA, { window });
  }
}
