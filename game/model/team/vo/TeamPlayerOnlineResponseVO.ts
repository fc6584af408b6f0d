/**
 * One member's presence; TeamVO.updateOnline finds the member by userId and copies the other two
 * fields.
 */
export interface TeamPlayerOnlineResponseVO {
  userId: string;
  online: boolean;
  lastSeen?: number | null;
}
