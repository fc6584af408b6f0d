/*
 * The name and picture that identify a player in goal information.
 */
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface LobbyPlayerVO {
  name: string;
  avatar: AvatarVO;
}
