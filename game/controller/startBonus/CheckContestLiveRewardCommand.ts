import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { sendRequest } from '#game/model/network/requests';

/** One start bonus at a time: a check that comes during another's cycle is dropped. */
export class CheckContestLiveRewardCommand extends SimpleCommand<string> {
  execute({ body: matchId }: Notification<string>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    if (contests.contestLiveRewardClaimingId !== undefined) return;
    contests.contestLiveRewardClaimingId = matchId;
    sendRequest(RequestType.CHECK_LIVE_MATCH_REWARD, { matchId });
  }
}
