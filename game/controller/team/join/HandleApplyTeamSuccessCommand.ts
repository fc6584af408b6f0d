/*
 * Shows the outcome of an application that went through, marking the team whose id
 * ApplyTeamCommand left in teamToTransfer. A null answer still marks the team, but brings no new
 * figures.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';
import { showApplicationState } from './showApplicationState';

export class HandleApplyTeamSuccessCommand extends SimpleCommand<TeamApplicationResponseVO | null> {
  execute({ body: answer }: Notification<TeamApplicationResponseVO | null>): void {
    showApplicationState(answer, this.facade.retrieveProxy(TeamProxy).teamToTransfer);
  }
}
