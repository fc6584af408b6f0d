/*
 * Keeps the UI context in step with the lobby's main screen. The tutorial pointer is taken down as
 * well, because what it pointed at may belong to the screen that was just left.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';

/** The main screen is also the context of the back button. */
export class HandleLobbyActiveScreenUpdatedCommand extends SimpleCommand<LobbySetActiveScreenVO> {
  execute({ body }: Notification<LobbySetActiveScreenVO>): void {
    this.sendNotification(UINotifications.SET_UI_CONTEXT, body.screen);
    this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING);
  }
}
