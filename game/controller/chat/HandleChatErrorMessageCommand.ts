/*
 * Prints a chat error's body to the console as JSON and leaves chat state unchanged.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';

export class HandleChatErrorMessageCommand extends SimpleCommand<unknown> {
  execute({ body: error }: Notification<unknown>): void {
    console.log(JSON.stringify(error));
  }
}
