/**
 * The emoji of one player on either team, or undefined for none.
 */
export interface UpdateGameAvatarEmojiVO {
  userId: string;
  isMyTeam: boolean;
  emoji: number | undefined;
}
