/*
 * Sends the chosen option's id to the server in the name of the present scenario. It does not wait
 * for the answer; the scenario has its own pause for that.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { sendRequestFor } from '#game/model/network/requests';

export class SendPresentCommand extends SimpleCommand<number> {
  execute({ body: optionId }: Notification<number>): void {
    sendRequestFor(ScenarioNames.PRESENT_SCENARIO, RequestType.SEND_PRESENT, { optionId });
  }
}
