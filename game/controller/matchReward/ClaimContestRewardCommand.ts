/*
 * Asks the server for the reward of one match, with inputs blocked and the loading overlay shown.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';

export class ClaimContestRewardCommand extends SimpleCommand<string> {
  execute({ body: matchId }: Notification<string>): void {
    // Noted before the request goes out, so that the match being claimed is already known when the
    // answer arrives.
    this.facade.retrieveProxy(ContestProxy).contestRewardClaimingId = matchId;
    runScenario({
      steps: [
        blockInputs(OverlayRequests.CONTEST_REWARD_CLAIM),
        showLoadingOverlay(),
        request(RequestType.MATCH_CLAIM_REWARD, () => ({ matchId })),
      ],
    });
  }
}
