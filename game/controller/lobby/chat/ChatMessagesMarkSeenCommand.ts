/*
 * Marks the chat messages as seen in ChatProxy and sets the chat badge to 0 without asking for a
 * new count.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { setBadge } from '#game/controller/lobby/setBadge';
import { ChatProxy } from '#game/model/chat/ChatProxy';

export class ChatMessagesMarkSeenCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(ChatProxy).markMessagesSeen();
    setBadge(OverlayScreenType.CHAT, 0);
  }
}
