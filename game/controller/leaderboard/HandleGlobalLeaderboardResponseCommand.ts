/*
 * Stores the global leaderboard from a server response in LeaderboardProxy, without redrawing it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import type { GlobalLeaderboardVO } from '#game/model/leaderboard/vo/GlobalLeaderboardVO';

export class HandleGlobalLeaderboardResponseCommand extends SimpleCommand<Partial<GlobalLeaderboardVO>> {
  execute({ body: ranking }: Notification<Partial<GlobalLeaderboardVO>>): void {
    // The defaults come first, so fields in the response override them. A response without a list
    // is stored as an empty one.
    this.facade.retrieveProxy(LeaderboardProxy).setGlobalLeaderboard({ size: 0, list: [], ...ranking });
  }
}
