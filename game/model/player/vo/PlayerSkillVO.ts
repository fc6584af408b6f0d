/**
 * Lists the skill values, each of which may be missing.
 */
export interface PlayerSkillVO {
  attack?: number;
  defend?: number;
  speed?: number;
}
