/*
 * Answers the end of the whole loading by asking for the lobby scene.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';

export class HandleLoadingCompletedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(LobbySceneNotifications.LOAD_SCENE);
  }
}
