/*
 * Lets the tutorial go on after an annotation has been shown: it lifts the annotation's input
 * block, then wakes the scenario and sends the notification that the request named, if it named
 * them.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { ShowTutorialAnnotationVO } from '#game/model/tutorial/vo/ShowTutorialAnnotationVO';

export class HandleAnnotationShownCommand extends SimpleCommand<ShowTutorialAnnotationVO> {
  execute({ body: { scenario, notification } }: Notification<ShowTutorialAnnotationVO>): void {
    // Goes first, so that whatever continues below does not start under the annotation's block.
    this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, OverlayRequests.TUTORIAL_ANNOTATION);
    if (scenario) this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, scenario);
    if (notification) this.sendNotification(notification);
  }
}
