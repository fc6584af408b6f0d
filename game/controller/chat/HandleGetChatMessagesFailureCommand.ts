import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ChatProxy } from '#game/model/chat/ChatProxy';

/** The game goes on without its chat, until a later history arrives. */
export class HandleGetChatMessagesFailureCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(ChatProxy).setHasErrors(true);
  }
}
