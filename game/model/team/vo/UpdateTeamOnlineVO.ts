export interface UpdateTeamOnlineVO {
  teamId: string;
  /** How many members are online. */
  online: number;
}
