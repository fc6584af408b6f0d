/*
 * Starts the background animation and raises the flag that makes the end of the preload wait until
 * the slide reports its completion.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { UIProxy } from '#game/model/ui/UIProxy';

export class LoadingSceneSlideBackgroundCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(LoadingSceneNotifications.PLAY_BACKGROUND_ANIMATION);
    this.facade.retrieveProxy(UIProxy).loadingBackgroundSlideInProgress = true;
  }
}
