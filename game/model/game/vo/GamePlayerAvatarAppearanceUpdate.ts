/*
 * Carries a player's new avatar and name, matched by user id.
 */
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface GamePlayerAvatarAppearanceUpdate {
  userId: string;
  avatar: AvatarVO;
  name: string;
}
