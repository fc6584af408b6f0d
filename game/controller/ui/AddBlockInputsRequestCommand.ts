import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { dropUnheldOverlay } from '../scene/dropUnheldOverlay';

/** A block replaces the one of its name, which is how a scenario changes what it allows on the way. */
export class AddBlockInputsRequestCommand extends SimpleCommand<BlockInputsVO | undefined> {
  execute({ body: block }: Notification<BlockInputsVO | undefined>): void {
    const input = this.facade.retrieveProxy(UserInputProxy);
    if (block) input.removeBlockRequest(block.name);
    input.addBlockRequest(block);
    dropUnheldOverlay();
  }
}
