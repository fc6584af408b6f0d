import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TrophyRewardWindowNotifications } from '#game/constants/season/TrophyRewardWindowNotifications';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TrophyProxy } from '#game/model/season/TrophyProxy';
import type { ClaimSeasonRewardResponseVO } from '#game/model/season/vo/ClaimSeasonRewardResponseVO';

type Answer = Partial<ClaimSeasonRewardResponseVO>;

export class HandleSeasonClaimRewardResponseCommand extends SimpleCommand<Answer> {
  execute({ body: { rewards, timeToStaminaUpdate } }: Notification<Answer>): void {
    if (timeToStaminaUpdate !== undefined) this.facade.retrieveProxy(StaminaProxy).setTimeToUpdate(timeToStaminaUpdate);
    for (const { type, value } of rewards ?? []) this.facade.retrieveProxy(ScoreProxy).addGoods(type, value);
    const claim = this.facade.retrieveProxy(TrophyProxy).claimingTrophy;
    if (claim) claim.rewards = rewards;
    this.sendNotification(TrophyRewardWindowNotifications.START_SCENARIO);
  }
}
