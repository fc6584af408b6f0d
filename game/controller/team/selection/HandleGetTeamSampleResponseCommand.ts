/*
 * Stores the sample of teams as the server sent it, null included; the commands that list the
 * sample read null as empty.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

export class HandleGetTeamSampleResponseCommand extends SimpleCommand<TeamVO[] | null> {
  execute({ body: teams }: Notification<TeamVO[] | null>): void {
    this.facade.retrieveProxy(TeamProxy).setTeamSample(teams);
  }
}
