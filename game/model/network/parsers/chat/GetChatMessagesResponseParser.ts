/*
 * Turns the answer's list of chat messages into records that hold the nine members named below, in
 * the order in which they came.
 */
import type { ChatMessageVO } from '#game/model/chat/vo/ChatMessageVO';
import type { ChatMessageJson } from '#game/model/network/wire/chat';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';

export class GetChatMessagesResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<(ChatMessageJson | null)[]>): ChatMessageVO[] {
    // Null entries go first, because pick reads members of the entry it is given.
    return listOf(data)
      .filter((json) => json !== null)
      .map((json) =>
        pick(json, 'id', 'room', 'userId', 'nickname', 'avatar', 'text', 'timestamp', 'systemMessage', 'isSpecial'),
      );
  }
}
