import { SimpleCommand } from '#engine/framework/SimpleCommand';

/** A merge that the server refused leaves nothing to undo. */
export class SocialCancelAccountMergeCommand extends SimpleCommand {
  execute(): void {}
}
