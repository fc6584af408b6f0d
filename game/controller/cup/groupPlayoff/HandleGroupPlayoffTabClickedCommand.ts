/*
 * Reacts to a click on a tab of the group and playoff screen. It marks the tab as active first and
 * then asks for the content behind it to be filled again.
 */
import type { Notification } from '#engine/framework/Notification';
import { GroupPlayOffTabType } from '#game/constants/cup/GroupPlayOffTabType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

const { SET_ACTIVE_TAB, UPDATE_GROUP_SCREEN, UPDATE_PLAYOFF_SCREEN } = LobbySceneNotifications.GroupPlayoffScreen;

export class HandleGroupPlayoffTabClickedCommand extends UserInputCommand<GroupPlayOffTabType> {
  protected handledExecute({ body: tab }: Notification<GroupPlayOffTabType>): void {
    this.sendNotification(SET_ACTIVE_TAB, tab);
    // A tab value other than GROUPS, undefined included, leads to the playoff content.
    this.sendNotification(tab === GroupPlayOffTabType.GROUPS ? UPDATE_GROUP_SCREEN : UPDATE_PLAYOFF_SCREEN);
  }
}
