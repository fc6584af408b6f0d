/*
 * Handles the tap that finishes the wizard. With enough gold, the loading overlay goes up and the
 * result is passed on to be sent; otherwise the gold shop opens and the result goes nowhere.
 */
import type { Notification } from '#engine/framework/Notification';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { openGoldShop, wizardPrice } from '#game/controller/team/prices';
import type { TeamCreationResultVO } from '#game/model/team/vo/TeamCreationResultVO';

export class HandleTeamCreationDoneClickedCommand extends UserInputCommand<TeamCreationResultVO> {
  protected handledExecute({ body: result }: Notification<TeamCreationResultVO>): void {
    // Worked out again at the tap, as the gold may have changed since the window opened.
    if (!wizardPrice().affordable) {
      openGoldShop();
      return;
    }
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    this.sendNotification(TeamCreationNotifications.CREATE_TEAM, result);
  }
}
