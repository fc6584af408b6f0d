import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class HandleContestsReceivedCommand extends SimpleCommand<ContestVO[]> {
  execute({ body: contests }: Notification<ContestVO[]>): void {
    const myTeamId = this.facade.retrieveProxy(TeamProxy).getMyTeam()?.id;
    for (const contest of contests) contest.myTeamId = myTeamId;
    this.facade.retrieveProxy(ContestProxy).setContests(contests);
  }
}
