import type { FeatureViewVO } from '../../feature/vo/FeatureViewVO';
import type { Player3DVO } from '../../stadium/vo/Player3DVO';
import type { TeamAvatarViewVO } from '../../team/vo/TeamAvatarViewVO';
import type { AvatarVO } from '../../user/vo/AvatarVO';
import type { LobbyPlayerLevelBonusVO } from './LobbyPlayerLevelBonusVO';

/** The header and the profile tab of the player screen. */
export interface LobbyPlayerInfoVO {
  avatar: AvatarVO;
  nickname: string;
  level: number;
  goals: number;
  /** The name of the player's country. */
  region: string | null;
  teamColors: Player3DVO;
  features: FeatureViewVO[];
  levelBonus: LobbyPlayerLevelBonusVO[];

  // Missing without a team.
  teamName?: string;
  teamAvatar?: TeamAvatarViewVO;
  league?: number;
}
