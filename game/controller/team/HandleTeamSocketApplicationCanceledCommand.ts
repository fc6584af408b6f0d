/*
 * Drops a withdrawn application and refreshes the requests. The event names only the player, whose
 * id is the key for the removal, so the refresh has to come after it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { refreshRequests } from './applications';

type Payload = ServerEvents['teamApplicationCanceled'];

export class HandleTeamSocketApplicationCanceledCommand extends SimpleCommand<Payload> {
  execute({ body: { playerId } }: Notification<Payload>): void {
    this.facade.retrieveProxy(TeamApplicationsProxy).removeApplication(playerId);
    refreshRequests();
  }
}
