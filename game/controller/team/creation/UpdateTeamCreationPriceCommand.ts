/*
 * Works out the wizard's price afresh and sends it on, together with whether the player can afford
 * it.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { wizardPrice } from '#game/controller/team/prices';

export class UpdateTeamCreationPriceCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(TeamCreationNotifications.SET_PRICE, wizardPrice());
  }
}
