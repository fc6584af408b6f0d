/**
 * Tells who the team's captain is and whether the player is.
 */
export interface LobbyChatTeamCaptainUpdatedVO {
  captainId?: string;
  isMe: boolean;
}
