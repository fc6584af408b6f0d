/*
 * Stops pointing at a target, or at whatever is current if none is given, and resets the tutorial
 * proxy.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

type Body = TutorialAnnotationOverlayViewTarget | undefined;

/** Ends the first launch's hand. One that a tutorial step has made is that step's to remove. */
export class TutorialStopPointingAtThingCommand extends SimpleCommand<Body> {
  execute({ body: target }: Notification<Body>): void {
    const tutorial = this.facade.retrieveProxy(TutorialProxy);
    // A named target must be the current one: a late stop for another thing leaves the hand
    // standing.
    if (tutorial.hasHand && (!target || target === tutorial.currentThing)) {
      this.sendNotification(TutorialNotifications.REMOVE_TUTORIAL_HAND);
    }
    // Runs on both paths, and after the test, which reads the same proxy's state.
    tutorial.reset();
  }
}
