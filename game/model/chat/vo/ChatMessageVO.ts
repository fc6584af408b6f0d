import type { ChatSystemMessage } from '#game/constants/chat/ChatSystemMessage';

export interface ChatMessageVO {
  id: string | number;
  room?: string;
  /** The writer, or the player whom a system line is about. */
  userId: string;
  nickname: string;
  avatar?: string;
  text: string;
  timestamp: number;
  systemMessage?: ChatSystemMessage | null;
  /** A captain's announcement. */
  isSpecial?: boolean;
}
