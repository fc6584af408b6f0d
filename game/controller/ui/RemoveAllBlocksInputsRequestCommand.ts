/*
 * Clears every pending input block request at once, then calls dropUnheldOverlay, which therefore
 * runs with no request left.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { dropUnheldOverlay } from '../scene/dropUnheldOverlay';

export class RemoveAllBlocksInputsRequestCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(UserInputProxy).removeAllRequests();
    dropUnheldOverlay();
  }
}
