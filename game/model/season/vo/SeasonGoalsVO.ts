/** The goals that the player scored in one season. */
export interface SeasonGoalsVO {
  season: number;
  goals: number;
}
