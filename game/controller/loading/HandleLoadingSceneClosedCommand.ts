/*
 * Removes the store and the score bar, which the preload put on the loading scene, when that scene
 * closes.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MediatorNames } from '#game/constants/MediatorNames';
import { removeViews } from '#game/controller/scene/removeViews';

export class HandleLoadingSceneClosedCommand extends SimpleCommand {
  execute(): void {
    removeViews([MediatorNames.STORE, MediatorNames.SCORE]);
  }
}
