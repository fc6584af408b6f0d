/*
 * Starts the ranking window's scenario on a tap, provided that the current contest is a quick
 * match.
 */
import { MatchType } from '#game/constants/contest/MatchType';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';

export class HandleUpperUIQuickMatchRankingClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const contest = this.facade.retrieveProxy(ContestProxy).getCurrentContest();
    // Outside a contest the type is undefined, so the tap has no effect.
    if (contest?.matchType === MatchType.QUICK_MATCH)
      this.sendNotification(QuickMatchRankingWindowNotifications.START_SCENARIO);
  }
}
