import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ModelAction } from '#game/model/actions/ModelAction';
import type { TutorialAnnotationVO } from '../vo/TutorialAnnotationVO';

/** Shows a bubble. One that waits for a tap holds the step up until it has closed. */
export class AnnotationTutorialAction extends ModelAction {
  constructor(private readonly annotation: TutorialAnnotationVO) {
    super();
  }

  override execute(): void {
    this.sendNotification(TutorialNotifications.SHOW_ANNOTATION, this.annotation.createAnnotationData());
    if (!this.annotation.waitClick) this.continue();
  }

  override continue(): void {
    if (this.isRunning()) this.makeCompleteCallback();
  }
}
