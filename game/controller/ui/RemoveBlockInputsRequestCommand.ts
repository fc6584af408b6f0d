/*
 * Withdraws the input block request given in the body, which may be an object, a string or nothing
 * at all. The removal comes first, so dropUnheldOverlay runs against the remaining requests.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { dropUnheldOverlay } from '../scene/dropUnheldOverlay';

type Body = BlockInputsVO | string | undefined;

export class RemoveBlockInputRequestCommand extends SimpleCommand<Body> {
  execute({ body: block }: Notification<Body>): void {
    this.facade.retrieveProxy(UserInputProxy).removeBlockRequest(block);
    dropUnheldOverlay();
  }
}
