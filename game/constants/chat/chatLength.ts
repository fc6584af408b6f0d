/** So many messages the chat keeps, and shows. A lobby that stays open hears new ones without end. */
export const CHAT_LENGTH = 100;
