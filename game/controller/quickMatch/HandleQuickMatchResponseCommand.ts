/*
 * Copies a quick match room response into QuickMatchProxy: the reward settings, the qualification
 * border and the matches. The ranking and info windows read from there later.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import type { QuickMatchGeneralResponseVO } from '#game/model/quickMatch/vo/QuickMatchGeneralResponseVO';

export class HandleQuickMatchResponseCommand extends SimpleCommand<QuickMatchGeneralResponseVO | null> {
  execute({ body: room }: Notification<QuickMatchGeneralResponseVO | null>): void {
    // A null response leaves the stored values as they were.
    if (!room) return;
    const quickMatches = this.facade.retrieveProxy(QuickMatchProxy);
    quickMatches.setRewardMultipliers(room.rewardMultiplier);
    quickMatches.setBonuses(room.rewardBonus);
    quickMatches.setRewards(room.rewardSetConfig);
    quickMatches.goalsQualificationBorder = room.goalsQualificationBorder;
    for (const match of room.finishedMatches) quickMatches.addMatch(match);
    // A room may have no current match, and then just the finished ones are added.
    if (room.currentMatch) quickMatches.addMatch(room.currentMatch);
  }
}
