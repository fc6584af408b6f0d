import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';

export class SendPresentCommand extends SimpleCommand<number> {
  execute({ body: optionId }: Notification<number>): void {
    sendRequest(RequestType.SEND_PRESENT, { optionId });
  }
}
