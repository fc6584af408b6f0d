/*
 * Removes the action with the given name from ModelActionsProxy, where the running scenarios are
 * listed, without continuing it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';

export class StopScenarioByNameCommand extends SimpleCommand<string | undefined> {
  execute({ body }: Notification<string | undefined>): void {
    this.facade.retrieveProxy(ModelActionsProxy).removeAction(body);
  }
}
