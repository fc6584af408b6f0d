/*
 * Drives one tutorial annotation window. Notifications start its appear and disappear clips, and a
 * click on it is passed on as ANNOTATION_CLICKED. When the disappear clip has completed, the view
 * hands back a show request, which decides whether ANNOTATION_SHOWN is sent, and the view is then
 * discarded.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import type { ShowTutorialAnnotationVO } from '#game/model/tutorial/vo/ShowTutorialAnnotationVO';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { discard } from '#game/view/vl/core/discard';
import { TutorialAnnotationViewLogic } from '#game/view/vl/tutorial/TutorialAnnotationViewLogic';

/** Leaves its name to the next window as soon as its own begins to close, but still sees that one off. */
export class TutorialAnnotationMediator extends ViewLogicMediator<TutorialAnnotationViewLogic> {
  static readonly NAME = MediatorNames.TUTORIAL_ANNOTATION;

  constructor(viewLogic: TutorialAnnotationViewLogic) {
    super(TutorialAnnotationMediator.NAME, viewLogic);
  }

  override onRegister(): void {
    this.relay(TutorialAnnotationViewLogic.ON_CLICK, TutorialNotifications.ANNOTATION_CLICKED);
    this.viewLogic.addEventListener(TutorialAnnotationViewLogic.DISAPPEAR_COMPLETED, ({ data }) => this.onGone(data));
  }

  protected override interests(): Interest[] {
    return [
      on(TutorialNotifications.PLAY_ANNOTATION_APPEAR, (animation) => this.viewLogic.playAppear(animation)),
      on(TutorialNotifications.PLAY_ANNOTATION_DISAPPEAR, () => this.viewLogic.playDisappear()),
    ];
  }

  /**
   * With `waitDisappear` set, ANNOTATION_SHOWN is held back until this point and carries the
   * request as its body; otherwise nothing is sent from here. The view is discarded in both cases,
   * after the notification.
   */
  private onGone(request: ShowTutorialAnnotationVO): void {
    if (request.waitDisappear) this.sendNotification(TutorialNotifications.ANNOTATION_SHOWN, request);
    discard(this.viewLogic);
  }
}
