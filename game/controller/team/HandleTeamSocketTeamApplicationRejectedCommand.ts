/*
 * Follows up a rejected team application by asking the server to process the rejection. The
 * request carries no data of its own.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { UserProxy } from '#game/model/user/UserProxy';

type Payload = ServerEvents['teamApplicationRejected'];

export class HandleTeamSocketTeamApplicationRejectedCommand extends SimpleCommand<Payload> {
  execute({ body: { playerId } }: Notification<Payload>): void {
    // Only the applicant's own client sends the request; an event with another player's id is
    // dropped.
    if (!this.facade.retrieveProxy(UserProxy).isMe(playerId)) return;
    sendRequest(RequestType.PROCESS_TEAM_REJECTION);
  }
}
