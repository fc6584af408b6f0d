import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';

/** Does not ask the input gate, which the annotation itself has shut. */
export class HandleTutorialAnnotationClickedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(TutorialNotifications.CLOSE_ANNOTATION);
  }
}
