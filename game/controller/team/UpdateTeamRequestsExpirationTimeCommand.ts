/*
 * Has TeamApplicationsProxy process expired applications, which the requests window asks for
 * before it reads the list.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';

export class UpdateTeamRequestsExpirationTimeCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(TeamApplicationsProxy).processApplicationsExpiration();
  }
}
