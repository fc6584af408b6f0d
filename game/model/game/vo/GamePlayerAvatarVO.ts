import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** One player on the pitch. */
export interface GamePlayerAvatarVO {
  userId: string;
  name: string;
  avatar: AvatarVO;
  isMe?: boolean;
  isMyTeam: boolean;
  isBot?: boolean;
  online?: boolean;
  /** The distance shown for this player. */
  score: number;
  /** Goal points over the whole segment. */
  totalScore?: number;
  emoji?: number;
}
