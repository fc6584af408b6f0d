/*
 * Closes the tutorial annotation on show, if there is one, with or without its disappear
 * animation, and reports it as shown.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { TutorialAnnotationAnimation } from '#game/constants/tutorial/TutorialAnnotationAnimation';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { TutorialAnnotationMediator } from '#game/view/mediators/tutorial/TutorialAnnotationMediator';

export class CloseTutorialAnnotationCommand extends SimpleCommand {
  execute(): void {
    const mediator = this.facade.retrieveMediator(TutorialAnnotationMediator);
    if (!mediator) return;
    // Taken before the removal is sent, because ANNOTATION_SHOWN passes the same request on
    // afterwards.
    const request = mediator.viewLogic.data;
    const instant = request.disappear === TutorialAnnotationAnimation.NONE;
    if (!instant) this.sendNotification(TutorialNotifications.PLAY_ANNOTATION_DISAPPEAR);
    // A window that flies out is destroyed by its mediator afterwards.
    const removal = new RemoveSceneMediatorVO(TutorialAnnotationMediator.NAME, instant, instant);
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, removal);
    // An instant close reports at once. An animated one does so too, unless waitDisappear is set,
    // in which case this command sends no report.
    if (instant || !request.waitDisappear) this.sendNotification(TutorialNotifications.ANNOTATION_SHOWN, request);
  }
}
