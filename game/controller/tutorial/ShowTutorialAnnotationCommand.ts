/*
 * Opens a tutorial annotation. A standing one is removed first, then the new window is registered,
 * filled with the request's data and given a hole in its overlay if one is found for the
 * annotation. Inputs are blocked only if the annotation waits for a click, and the appearance is
 * started last, when the window is complete.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { TutorialAnnotationAnimation } from '#game/constants/tutorial/TutorialAnnotationAnimation';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { findHole } from '#game/model/tutorial/targets';
import type { ShowTutorialAnnotationVO } from '#game/model/tutorial/vo/ShowTutorialAnnotationVO';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { TutorialAnnotationMediator } from '#game/view/mediators/tutorial/TutorialAnnotationMediator';
import { TutorialAnnotationViewLogic } from '#game/view/vl/tutorial/TutorialAnnotationViewLogic';

const BLOCK = OverlayRequests.TUTORIAL_ANNOTATION;

export class ShowTutorialAnnotationCommand extends SimpleCommand<ShowTutorialAnnotationVO> {
  execute({ body: request }: Notification<ShowTutorialAnnotationVO>): void {
    // Must come before the registration: RegisterUIWindowCommand frees and destroys a new window
    // if another one still holds its mediator name.
    this.removeStandingWindow();
    const window = new TutorialAnnotationViewLogic(BundleAssetsLoader.instantiate(AssetsNames.TUTORIAL_ANNOTATION));
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new TutorialAnnotationMediator(window));
    window.setData(request);
    const hole = findHole(request.annotationId);
    // Without a hole setOverlay is not called, and the window keeps the overlay it came with.
    if (hole) window.setOverlay(hole.position, hole.radius, request.holeAnimation);
    if (request.waitForClick) this.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO(BLOCK));
    // Sent for NONE too, with instant set, so every annotation passes through the same
    // notification.
    this.sendNotification(TutorialNotifications.PLAY_ANNOTATION_APPEAR, {
      instant: request.appear === TutorialAnnotationAnimation.NONE,
    });
  }

  /** It is not reported as shown: that would continue the step which has just asked for the new one. */
  private removeStandingWindow(): void {
    const { NAME } = TutorialAnnotationMediator;
    if (!this.facade.hasMediator(NAME)) return;
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(NAME));
    // The old annotation's block is lifted here, because the new one may not wait for a click and
    // would then never replace it.
    this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, BLOCK);
  }
}
