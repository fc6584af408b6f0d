import type { TeamJoinRequestVO } from './TeamJoinRequestVO';

export interface TeamRequestsWindowVO {
  currentMembers: number;
  maxMembers: number;
  /** Every accepted application holds a place until it leaves the list. */
  slotAvailable: number;
  requests: TeamJoinRequestVO[];
}
