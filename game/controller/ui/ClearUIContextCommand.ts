import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UIProxy } from '#game/model/ui/UIProxy';

/** The back button keeps its look until the next binding or context. */
export class ClearUIContextCommand extends SimpleCommand {
  execute(): void {
    const ui = this.facade.retrieveProxy(UIProxy);
    ui.closeButtonContextStack.length = 0;
    ui.currentContext = null;
  }
}
