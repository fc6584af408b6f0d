/*
 * Shape of one chat message on the wire; `id` may be a number, so convert before comparing.
 */
import type { ChatSystemMessage } from '#game/constants/chat/ChatSystemMessage';

export interface ChatMessageJson {
  id: string | number;
  room?: string;
  userId: string;
  nickname: string;
  avatar?: string;
  text: string;
  timestamp: number;
  systemMessage?: ChatSystemMessage | null;
  isSpecial?: boolean;
}
