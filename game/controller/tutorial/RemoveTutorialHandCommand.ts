/*
 * Takes the tutorial hand away by asking for its mediator to be removed by name, so the sender
 * needs no reference to the hand.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MediatorNames } from '#game/constants/MediatorNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';

export class RemoveTutorialHandCommand extends SimpleCommand {
  execute(): void {
    const removal = new RemoveSceneMediatorVO(MediatorNames.TUTORIAL_HAND);
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, removal);
  }
}
