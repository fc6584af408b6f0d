/*
 * Moves the playoff part of the screen to the tapped day: first the day itself is sent, then the
 * view data that CupProxy builds for it. Unlike the group days, the day is resolved inside the
 * proxy.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { CupProxy } from '#game/model/cup/CupProxy';

const { GroupPlayoffScreen } = LobbySceneNotifications;

export class HandleGroupPlayoffPlayoffDayClickedCommand extends UserInputCommand<number> {
  protected handledExecute({ body: day }: Notification<number>): void {
    this.sendNotification(GroupPlayoffScreen.SET_PLAYOFF_DAY, day);
    this.sendNotification(
      GroupPlayoffScreen.SET_PLAYOFF_SCHEDULE,
      this.facade.retrieveProxy(CupProxy).createViewData(day),
    );
  }
}
