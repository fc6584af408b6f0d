import { SimpleCommand } from '#engine/framework/SimpleCommand';

/** The end of the lobby's chain of popups: nothing follows the offer. */
export class HandlePersonalOfferLoadingStepCompletedCommand extends SimpleCommand {
  execute(): void {}
}
