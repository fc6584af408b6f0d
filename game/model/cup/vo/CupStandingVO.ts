/*
 * Ties a team to its place, by which `CupProxy` sorts the results.
 */
import type { TeamVO } from '#game/model/team/vo/TeamVO';

export interface CupStandingVO {
  place: number;
  team: TeamVO | null;
}
