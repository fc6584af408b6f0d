/*
 * A team's line as shown, with the emblem and level that room and global rankings share.
 */
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import type { AbstractLeaderboardLineViewVO } from './AbstractLeaderboardLineViewVO';

export interface AbstractTeamLeaderboardLineViewVO extends AbstractLeaderboardLineViewVO {
  teamLogo: TeamAvatarViewVO;
  level: number;
}
