/*
 * Drops the search text and the found teams together, which returns the selection screen to the
 * sample.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class ClearTeamSearchCommand extends SimpleCommand {
  execute(): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    teams.searchText = undefined;
    teams.setSearchSample(null);
  }
}
