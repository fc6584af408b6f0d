/*
 * Converts a range of the ranking into lines for display and sends them to the Golden Boot page.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { GoldenBootLeaderboardVO } from '#game/model/goldenBoot/vo/GoldenBootLeaderboardVO';

export class HandleGoldenBootGetLeaderboardRangeDataResponseCommand extends SimpleCommand<GoldenBootLeaderboardVO | null> {
  execute({ body: range }: Notification<GoldenBootLeaderboardVO | null>): void {
    // A null answer is not stopped here. It goes to createData as it is, and whatever that returns
    // is sent to the page.
    const lines = this.facade.retrieveProxy(GoldenBootProxy).createData(range);
    this.sendNotification(LobbySceneNotifications.GoldenBoot.SET_RANGE_DATA, lines);
  }
}
