import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TrophyRewardWindowNotifications } from '#game/constants/trophy/TrophyRewardWindowNotifications';
import { creditClaim } from '#game/controller/score/creditClaim';
import { TrophyProxy } from '#game/model/season/TrophyProxy';
import type { ClaimSeasonRewardResponseVO } from '#game/model/season/vo/ClaimSeasonRewardResponseVO';

type Answer = Partial<ClaimSeasonRewardResponseVO>;

export class HandleSeasonClaimRewardResponseCommand extends SimpleCommand<Answer> {
  execute({ body: { rewards, timeToStaminaUpdate } }: Notification<Answer>): void {
    creditClaim(rewards ?? [], { timeToStaminaUpdate });
    const claim = this.facade.retrieveProxy(TrophyProxy).claimingTrophy;
    if (claim) claim.rewards = rewards;
    this.sendNotification(TrophyRewardWindowNotifications.START_SCENARIO);
  }
}
