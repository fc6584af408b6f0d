/*
 * Closes the sale window by continuing its scenario, which waits under the same name; unlike the
 * buy button, it opens no shop.
 */
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleSaleWindowCloseClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.SALE_WINDOW_SCENARIO);
  }
}
