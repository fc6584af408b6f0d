/*
 * Remembers which reward is being claimed, then blocks input, shows the loading overlay and sends
 * the claim.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';

export class ClaimGoldenBootRewardCommand extends SimpleCommand<GoldenBootRewardIdentifierVO> {
  execute({ body: identifier }: Notification<GoldenBootRewardIdentifierVO>): void {
    // HandleGoldenBootClaimRewardResponseCommand reads this field to learn which reward its answer
    // belongs to, so it must be set before the request leaves. There is room for one identifier
    // only.
    this.facade.retrieveProxy(GoldenBootProxy).currentRewardClaimingIdentifier = identifier;
    runScenario({
      steps: [
        blockInputs(OverlayRequests.GOLDEN_BOOT_CLAIM),
        showLoadingOverlay(),
        request(RequestType.CLAIM_GOLDEN_BOOT_REWARD, () => identifier),
      ],
    });
  }
}
