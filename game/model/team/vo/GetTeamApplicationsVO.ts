/*
 * Wraps a list of applications to a team, which may be empty.
 */
import type { TeamApplicationVO } from './TeamApplicationVO';

export interface GetTeamApplicationsVO {
  applications: TeamApplicationVO[];
}
