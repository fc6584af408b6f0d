export interface GameEmojiControllerVO {
  /** In the order of display. */
  availableEmojis: readonly number[];
}
