import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { sendRequest } from '#game/model/network/requests';

/** The avatar changes only when the server's event comes back, for the player as for everybody else. */
export class HandleGameEmojiSelectedCommand extends SimpleCommand<number | undefined> {
  execute({ body: id }: Notification<number | undefined>): void {
    const choice = this.facade.retrieveProxy(ContestProxy).fillCurrentSegmentData({ id: id ?? null });
    sendRequest(RequestType.SELECT_EMOJI, choice);
    this.sendNotification(LowerUINotifications.EMOJI_CLOSE_CLICKED);
  }
}
