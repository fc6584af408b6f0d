/*
 * Picks the next stage once the loading after login is done. A first login goes to the nickname
 * selection screen, while any other player skips it and goes straight to the nickname check.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { UserProxy } from '#game/model/user/UserProxy';

export class HandleAfterLoginLoadingStageCompletedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(
      this.facade.retrieveProxy(UserProxy).firstLogin
        ? LoadingSceneNotifications.OPEN_NICKNAME_SELECTION_SCREEN
        : ApplicationNotifications.NICKNAME_CHECK_LOADING_CHECK_COMPETED,
    );
  }
}
