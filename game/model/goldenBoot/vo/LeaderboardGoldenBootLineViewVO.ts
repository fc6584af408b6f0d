/*
 * A player's line in the golden boot ranking as shown. The emblem is required even without a
 * `teamId`, so a default one fills in.
 */
import type { AbstractLeaderboardLineViewVO } from '#game/model/leaderboard/vo/AbstractLeaderboardLineViewVO';
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface LeaderboardGoldenBootLineViewVO extends AbstractLeaderboardLineViewVO {
  score: number;
  avatar: AvatarVO;
  teamId?: string;
  teamAvatar: TeamAvatarViewVO;
}
