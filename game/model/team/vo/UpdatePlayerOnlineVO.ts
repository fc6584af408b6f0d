/**
 * Carries one player's online flag, along with the team it concerns.
 */
export interface UpdatePlayerOnlineVO {
  id: string;
  online: boolean;
  teamId: string;
  isMyTeam: boolean;
}
