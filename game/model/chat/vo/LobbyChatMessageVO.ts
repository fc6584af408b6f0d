/*
 * Holds what a chat row shows, put together from a message and the writer's current team record.
 */
import type { ChatSystemMessage } from '#game/constants/chat/ChatSystemMessage';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** One row of the chat screen. */
export interface LobbyChatMessageVO {
  messageId: string | number;
  isSystem: boolean;
  /**
   * Neither null nor undefined exactly when isSystem is true.
   */
  systemMessageType?: ChatSystemMessage | null;
  senderId: string;
  time: number;
  isMyMessage: boolean;
  avatar: AvatarVO;
  username: string;
  text: string;
  isPlayerOnline: boolean;
  isPlayerCaptain: boolean;
  isSpecial?: boolean;
}
