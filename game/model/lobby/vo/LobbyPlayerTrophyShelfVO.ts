import type { TeamAvatarViewVO } from '../../team/vo/TeamAvatarViewVO';
import type { LobbyPlayerSeasonTrophyVO } from './LobbyPlayerSeasonTrophyVO';

/** One season of the player, with the team that he played for. */
export interface LobbyPlayerTrophyShelfVO {
  seasonId: number;
  goals: number;
  teamAvatar: TeamAvatarViewVO;
  league?: number;
  trophies: LobbyPlayerSeasonTrophyVO[];
}
