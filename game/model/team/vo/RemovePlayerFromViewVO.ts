/**
 * Names a player to take off a team's list, and tells whether it is the own team.
 */
export interface RemovePlayerFromViewVO {
  id: string;
  teamId: string;
  isMyTeam: boolean;
}
