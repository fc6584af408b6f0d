/*
 * Puts a tutorial hand on the canvas of the current scene and sets it tapping at the place found
 * for the target. The view logic wraps the instantiated asset, and a mediator registered for it
 * lets REMOVE_TUTORIAL_HAND take it away by name later.
 */
import { engine } from '#engine/core/Engine';
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { findHandTarget } from '#game/model/tutorial/targets';
import { TutorialHandMediator } from '#game/view/mediators/tutorial/TutorialHandMediator';
import { TutorialHandViewLogic } from '#game/view/vl/tutorial/TutorialHandViewLogic';

export class CreateTutorialHandCommand extends SimpleCommand<TutorialAnnotationOverlayViewTarget> {
  execute({ body: target }: Notification<TutorialAnnotationOverlayViewTarget>): void {
    const place = findHandTarget(target);
    const canvas = engine.scenes.current?.find('Canvas');
    // Both lookups come before the removal below, so a target that cannot be found leaves a
    // standing hand as it is.
    if (!place || !canvas) return;
    // A second hand would get no mediator, and nobody could remove it.
    if (this.facade.hasMediator(TutorialHandMediator.NAME)) {
      this.sendNotification(TutorialNotifications.REMOVE_TUTORIAL_HAND);
    }
    const hand = new TutorialHandViewLogic(BundleAssetsLoader.instantiate(AssetsNames.TUTORIAL_HAND));
    canvas.addChild(hand.getNode());
    this.facade.registerMediator(new TutorialHandMediator(hand));
    // A list of places makes one hand click through them, a single place gets the single click.
    if (Array.isArray(place)) hand.playMultiClick(place);
    else hand.playSingleClick(place);
  }
}
