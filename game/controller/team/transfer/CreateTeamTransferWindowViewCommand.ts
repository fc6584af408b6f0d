/*
 * Creates the transfer window from its loaded asset, registers its mediator under the transfer
 * scenario and asks for its contents.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { TeamTransferWindowMediator } from '#game/view/mediators/team/TeamTransferWindowMediator';
import { TeamTransferWindowViewLogic } from '#game/view/vl/team/transfer/TeamTransferWindowViewLogic';

export class CreateTeamTransferWindowViewCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.TEAM_TRANSFER_WINDOW, ScenarioNames.TEAM_TRANSFER_SCENARIO);
    // Without a node there is nothing to register or fill.
    if (!node) return;
    this.sendNotification(
      UINotifications.REGISTER_UI_WINDOW,
      new TeamTransferWindowMediator(new TeamTransferWindowViewLogic(node)),
    );
    // Sent after the registration, so that the new mediator is there to receive the data. UPDATE
    // brings the header and the offers, UPDATE_PRICE the price.
    this.sendNotification(TeamTransferNotifications.UPDATE);
    this.sendNotification(TeamNotifications.UPDATE_PRICE);
  }
}
