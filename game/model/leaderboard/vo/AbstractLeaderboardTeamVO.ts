/*
 * The columns shared by the rows of room tables and of the global ranking.
 */
import type { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';

export interface AbstractLeaderboardTeamVO {
  teamId: string;
  teamName: string;
  teamAvatar: TeamAvatarVO | null;
  /** From 1. */
  rank: number;
  wins: number;
  /** The team's level. */
  stars: number;
}
