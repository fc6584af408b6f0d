import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

export class HandleContestsReceivedCommand extends SimpleCommand<ContestVO[]> {
  execute({ body: contests }: Notification<ContestVO[]>): void {
    // The league room is asked for after the module has come, and knows nothing of its training matches.
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) return;
    const myTeamId = this.facade.retrieveProxy(TeamProxy).getMyTeam()?.id;
    for (const contest of contests) contest.myTeamId = myTeamId;
    this.facade.retrieveProxy(ContestProxy).setContests(contests);
  }
}
