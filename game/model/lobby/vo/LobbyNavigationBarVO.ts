/*
 * Holds what the navigation bar shows of the player and the team, and whether the team button is
 * available.
 */
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface LobbyNavigationBarVO {
  avatar: AvatarVO;
  teamAvatar: TeamAvatarViewVO;
  countryName?: string | null;
  teamButtonAvailable: boolean;
}
