/*
 * Stores the ranking and releases the leaderboard tab if it is waiting for it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { GoldenBootLeaderboardVO } from '#game/model/goldenBoot/vo/GoldenBootLeaderboardVO';

export class HandleGoldenBootGetLeaderboardResponseCommand extends SimpleCommand<GoldenBootLeaderboardVO | null> {
  execute({ body: ranking }: Notification<GoldenBootLeaderboardVO | null>): void {
    const goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);
    // The ranking, which may be null, and the lowered flag must both be in place before the
    // notification below, because the continued scenario goes straight on to switch the tab and
    // update the leaderboard from this state.
    goldenBoot.leaderboard = ranking;
    goldenBoot.leaderboardRequestInProgress = false;
    this.sendNotification(
      ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME,
      ScenarioNames.GOLDEN_BOOT_LEADERBOARD_SCENARIO,
    );
  }
}
