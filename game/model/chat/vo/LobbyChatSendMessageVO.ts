export interface LobbyChatSendMessageVO {
  /** Trimmed, and not empty. */
  text: string;
  isSpecial: boolean;
}
