/*
 * Claims the reward of the match whose id ContestProxy holds. Without an id no claim is under way,
 * and nothing is sent.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { sendRequest } from '#game/model/network/requests';

export class ClaimLiveMatchRewardCommand extends SimpleCommand {
  execute(): void {
    const matchId = this.facade.retrieveProxy(ContestProxy).contestLiveRewardClaimingId;
    if (matchId !== undefined) sendRequest(RequestType.CLAIM_LIVE_MATCH_REWARD, { matchId });
  }
}
