export interface SeasonEndedWindowVO {
  seasonId: number;
  /** 0 is the top division; none for a player without a team. */
  league: number | undefined;
}
