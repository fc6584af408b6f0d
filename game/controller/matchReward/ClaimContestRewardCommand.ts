import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { sendRequest } from '#game/model/network/requests';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';

export class ClaimContestRewardCommand extends SimpleCommand<string> {
  execute({ body: matchId }: Notification<string>): void {
    const block = new BlockInputsVO(OverlayRequests.CONTEST_REWARD_CLAIM);
    this.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, block);
    this.facade.retrieveProxy(ContestProxy).contestRewardClaimingId = matchId;
    sendRequest(RequestType.MATCH_CLAIM_REWARD, { matchId });
  }
}
