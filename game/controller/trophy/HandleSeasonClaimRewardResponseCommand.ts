/*
 * Credits the rewards of a claimed season trophy and opens the window that shows them.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TrophyRewardWindowNotifications } from '#game/constants/trophy/TrophyRewardWindowNotifications';
import { creditClaim } from '#game/controller/score/creditClaim';
import type { ClaimSeasonRewardResponseVO } from '#game/model/season/vo/ClaimSeasonRewardResponseVO';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';

/**
 * Either field may be absent from the answer, hence the fallback to an empty list below.
 */
type Answer = Partial<ClaimSeasonRewardResponseVO>;

export class HandleSeasonClaimRewardResponseCommand extends SimpleCommand<Answer> {
  execute({ body: { rewards, timeToStaminaUpdate } }: Notification<Answer>): void {
    creditClaim(rewards ?? [], { timeToStaminaUpdate });
    const claim = this.facade.retrieveProxy(TrophyProxy).claimingTrophy;
    // Must come before START_SCENARIO, whose command reads the rewards from the claim while it
    // builds its steps.
    if (claim) claim.rewards = rewards;
    this.sendNotification(TrophyRewardWindowNotifications.START_SCENARIO);
  }
}
