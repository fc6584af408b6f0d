/*
 * Adds one received contest to the held ones; a null answer changes nothing.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class HandleContestGetInfoCommand extends SimpleCommand<ContestVO | null> {
  execute({ body: contest }: Notification<ContestVO | null>): void {
    if (!contest) return;
    // The team id is set first, so addAnnouncedContest already receives a contest that knows the
    // player's team.
    contest.myTeamId = this.facade.retrieveProxy(TeamProxy).getMyTeam()?.id;
    this.facade.retrieveProxy(ContestProxy).addAnnouncedContest(contest);
  }
}
