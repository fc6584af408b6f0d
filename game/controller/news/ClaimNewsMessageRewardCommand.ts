/*
 * Starts the claim of a news message's gift. After checking that the gift can be claimed, it runs
 * a scenario that blocks inputs, shows the loading overlay and sends the request. Crediting and
 * showing the gift is left to HandleNewsMessageRewardClaimedCommand.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { blockInputs, request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { NewsProxy } from '#game/model/news/NewsProxy';

export class ClaimNewsMessageRewardCommand extends SimpleCommand<string> {
  execute({ body: messageId }: Notification<string>): void {
    const news = this.facade.retrieveProxy(NewsProxy);
    const message = news.getMessage(messageId);
    // An unknown id or a gift that cannot be claimed ends the command silently, before any input
    // is blocked.
    if (!message || !news.canClaimMessageReward(message)) return;
    // The landing of an earlier gift's icons would continue the minigame's scenario too, which has the same name.
    if (
      message.action != null &&
      this.facade.retrieveProxy(ModelActionsProxy).hasAction(ScenarioNames.NEWS_REWARD_SCENARIO)
    )
      return;

    // Read before the scenario starts, so the request carries the match and segment that were
    // current at the time of the claim.
    const { currentMatchId: matchId, currentSegmentId: segmentId } = this.facade.retrieveProxy(ContestProxy);
    runScenario({
      steps: [
        blockInputs(OverlayRequests.CLAIM_NEWS_REWARD),
        showLoadingOverlay(),
        request(RequestType.CLAIM_NEWS_MESSAGE_REWARD, () => ({ messageId, matchId, segmentId })),
      ],
    });
  }
}
