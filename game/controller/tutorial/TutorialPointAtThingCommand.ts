/*
 * Queues a target for the hand in the tutorial proxy. No hand is created here, which keeps this
 * request apart from CREATE_TUTORIAL_HAND, which makes one at once.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

export class TutorialPointAtThingCommand extends SimpleCommand<TutorialAnnotationOverlayViewTarget> {
  execute({ body: target }: Notification<TutorialAnnotationOverlayViewTarget>): void {
    this.facade.retrieveProxy(TutorialProxy).enqueueHand(target);
  }
}
