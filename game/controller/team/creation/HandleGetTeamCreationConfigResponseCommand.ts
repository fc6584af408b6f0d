/*
 * Stores the server's team configuration in TeamProxy. An answer of null is passed over, so the
 * configuration held before stays in use.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamConfigVO } from '#game/model/team/vo/TeamConfigVO';

export class HandleGetTeamCreationConfigResponseCommand extends SimpleCommand<TeamConfigVO | null> {
  execute({ body: config }: Notification<TeamConfigVO | null>): void {
    if (config) this.facade.retrieveProxy(TeamProxy).setTeamConfig(config);
  }
}
