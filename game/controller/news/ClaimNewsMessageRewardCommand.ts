import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { sendRequest } from '#game/model/network/requests';
import { NewsProxy } from '#game/model/news/NewsProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';

export class ClaimNewsMessageRewardCommand extends SimpleCommand<string> {
  execute({ body: messageId }: Notification<string>): void {
    const news = this.facade.retrieveProxy(NewsProxy);
    const message = news.getMessage(messageId);
    if (!message || !news.canClaimMessageReward(message)) return;
    // The landing of an earlier gift's icons would continue the minigame's scenario too, which has the same name.
    if (
      message.action != null &&
      this.facade.retrieveProxy(ModelActionsProxy).hasAction(ScenarioNames.NEWS_REWARD_SCENARIO)
    )
      return;

    const { currentMatchId: matchId, currentSegmentId: segmentId } = this.facade.retrieveProxy(ContestProxy);
    this.sendNotification(
      UINotifications.ADD_BLOCK_INPUTS_REQUEST,
      new BlockInputsVO(OverlayRequests.CLAIM_NEWS_REWARD),
    );
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    sendRequest(RequestType.CLAIM_NEWS_MESSAGE_REWARD, { messageId, matchId, segmentId });
  }
}
