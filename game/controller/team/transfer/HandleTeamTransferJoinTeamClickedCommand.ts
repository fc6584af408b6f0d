/*
 * Answers a click on a team in the transfer window by joining it and locking the window, or by
 * opening the gold shop.
 */
import type { Notification } from '#engine/framework/Notification';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { openGoldShop, transferPrice } from '#game/controller/team/prices';

export class HandleTeamTransferJoinTeamClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: teamId }: Notification<string>): void {
    // A missing price gives undefined, which is not false, so the join goes ahead.
    if (transferPrice()?.affordable === false) {
      openGoldShop();
      return;
    }
    this.sendNotification(TeamNotifications.JOIN_TEAM, teamId);
    this.sendNotification(TeamTransferNotifications.SET_LOCKED, true);
  }
}
