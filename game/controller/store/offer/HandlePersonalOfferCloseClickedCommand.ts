/*
 * Lets the offer's scenario go on from its open pause, so the popup disappears, and tells the
 * server that the offer was closed. The popup does not wait for the answer.
 */
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { sendRequest } from '#game/model/network/requests';

export class HandlePersonalOfferCloseClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PERSONAL_OFFER_SCENARIO);
    sendRequest(RequestType.PERSONAL_OFFER_CLOSED, {});
  }
}
