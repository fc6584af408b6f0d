/*
 * Carries a sender's name and avatar under the sender's id.
 */
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface LobbyChatUsernameUpdatedVO {
  senderId: string;
  username: string;
  avatar: AvatarVO;
}
