/*
 * Works out the transfer price afresh at each call and sends it on, even when there is none.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { transferPrice } from '#game/controller/team/prices';

export class UpdateTeamTransferPriceCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(TeamNotifications.SET_PRICE, transferPrice());
  }
}
