/*
 * Pairs one member's refreshed row with the team's level, a number that depends on the members'
 * levels.
 */
import type { TeamPlayerViewVO } from './TeamPlayerViewVO';

export interface TeamUpdatePlayerVO {
  teamLevel: number;
  player: TeamPlayerViewVO;
}
