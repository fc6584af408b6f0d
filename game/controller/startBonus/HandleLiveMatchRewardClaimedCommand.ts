/*
 * Ends the claim of a live match reward. The reward is credited only when there is an answer and
 * the contest is still known. In both cases the id is cleared and the scenario continues, so a
 * claim that brought nothing does not leave it waiting.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { creditClaim } from '#game/controller/score/creditClaim';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ClaimLiveMatchRewardResponseVO } from '#game/model/startBonus/vo/ClaimLiveMatchRewardResponseVO';

type Answer = ClaimLiveMatchRewardResponseVO | null;

export class HandleLiveMatchRewardClaimedCommand extends SimpleCommand<Answer> {
  execute({ body: answer }: Notification<Answer>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // No id means that the claim is over already, so a repeated answer is not credited twice.
    if (contests.contestLiveRewardClaimingId === undefined) return;
    const contest = contests.getContest(contests.contestLiveRewardClaimingId);
    if (answer && contest) {
      this.credit(answer);
      contest.liveRewardAvailable = false;
    }
    // Cleared only after the lookup above, which needs it. From here on a new check is accepted.
    contests.contestLiveRewardClaimingId = undefined;
    this.sendNotification(StaminaNotifications.UPDATE_VIEW);
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.MATCH_LIVE_REWARD_SCENARIO);
  }

  /** No icons fly, so the counters follow at once. */
  private credit(answer: ClaimLiveMatchRewardResponseVO): void {
    // An answer without a reward list is credited as an empty one.
    creditClaim(answer.reward ?? [], answer);
    this.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
  }
}
