import { SimpleCommand } from '#engine/framework/SimpleCommand';

/** The closed offer stays the current one; the player need not hear of it. */
export class HandlePersonalOfferClosedResponseErrorCommand extends SimpleCommand {
  execute(): void {}
}
