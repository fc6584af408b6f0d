/*
 * Answers a failed cup request by leaving the model with usable data and reporting the errors that
 * are not simply a closed cup.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { CupProxy } from '#game/model/cup/CupProxy';
import type { NetworkError } from '#game/model/network/NetworkError';

export class HandleCupErrorResponseCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    const cups = this.facade.retrieveProxy(CupProxy);
    const isClosed = error.code === NetworkCodes.NATIONAL_CUP_IS_NOT_AVAILABLE;
    // A closed cup empties the data even if some was held; after another error, held data stays
    // and only a gap is filled.
    if (isClosed || !cups.cupData) cups.cupData = { rounds: [], standing: [] };
    if (!isClosed) this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
  }
}
