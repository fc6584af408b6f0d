/*
 * Splits the answer to the transfers request in two. TransferWindowProxy gets the whole of it for
 * the header, while the team sample goes the way of an ordinary sample response and ends up in
 * TeamProxy.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';
import type { GetTransfersResponseVO } from '#game/model/team/vo/GetTransfersResponseVO';

export class HandleGetTransfersResponseCommand extends SimpleCommand<GetTransfersResponseVO> {
  execute({ body: answer }: Notification<GetTransfersResponseVO>): void {
    this.facade.retrieveProxy(TransferWindowProxy).setFreeTransfers(answer);
    this.sendNotification(TeamNotifications.HANDLE_GET_TEAM_SAMPLE_RESPONSE, answer.teamSample);
  }
}
