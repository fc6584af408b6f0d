import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** One of the two rivals in the duel's window. */
export interface DuelPlayerVO {
  avatar?: AvatarVO | null;
  name?: string;
  level?: number;
}
