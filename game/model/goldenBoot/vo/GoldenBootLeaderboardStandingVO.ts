/*
 * A player's line in the golden boot ranking, with the team where there is one.
 */
import type { PlayerStandingVO } from '#game/model/leaderboard/vo/PlayerStandingVO';
import type { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';

export interface GoldenBootLeaderboardStandingVO extends PlayerStandingVO {
  teamId?: string;
  teamName?: string;
  teamAvatar: TeamAvatarVO | null;
}
