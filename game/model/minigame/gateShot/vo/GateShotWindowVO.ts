import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** Who keeps the goal, and the ball that the reward row shows. */
export interface GateShotWindowVO {
  playerName?: string;
  playerAvatar?: AvatarVO;
  playerTeamAvatar: TeamAvatarViewVO;
  goldenSkin: GoldenSkinVO | null;
}
