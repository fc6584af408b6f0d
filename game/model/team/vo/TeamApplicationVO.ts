import type { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import type { TeamVO } from './TeamVO';

/** A request to join the captain's team. */
export interface TeamApplicationVO {
  /** The applicant's user id. */
  id: string;
  name: string;
  level: number;
  avatar?: string;
  /** The number of his built-in picture. */
  avatarId?: number;
  premiumUntil?: number;
  viewType: number;
  status: TeamApplicationStatus;
  createdTs: number;
  expirationTime: number;
  /** The applicant's present team. */
  team: TeamVO | null;
}
