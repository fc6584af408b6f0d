/**
 * So many messages the chat keeps, and shows, unless its history has brought more. A lobby that stays open hears new ones
 * without end.
 */
export const CHAT_LENGTH = 100;
