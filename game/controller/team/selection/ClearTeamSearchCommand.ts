import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class ClearTeamSearchCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(TeamProxy).setSearchSample(null);
  }
}
