/*
 * Ends the wait for the background slide. The flag is cleared before the scenario is continued, so
 * a preload that completes later adds no pause that nothing would end.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UIProxy } from '#game/model/ui/UIProxy';

export class HandleLoadingBackgroundSlideCompletedCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(UIProxy).loadingBackgroundSlideInProgress = false;
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.LOADING_BACKGROUND_ANIMATION);
  }
}
