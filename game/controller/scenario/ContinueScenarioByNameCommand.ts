/*
 * Continues the listed scenarios whose names are in the body, which may be one name or a list.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';

type Names = string | undefined | readonly (string | undefined)[];

export class ContinueScenarioByNameCommand extends SimpleCommand<Names> {
  execute({ body }: Notification<Names>): void {
    // Without this filter, a missing name would continue every unnamed scenario.
    const names = [body].flat().filter(Boolean);
    const listed = this.facade.retrieveProxy(ModelActionsProxy).getAllActions();
    // The matches are collected before the first one continues, so what that sets off cannot
    // change the selection.
    const named = listed.filter((action) => names.includes(action.getActionName()));
    for (const action of named) action.continue();
  }
}
