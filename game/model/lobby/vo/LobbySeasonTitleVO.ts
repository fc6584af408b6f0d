export interface LobbySeasonTitleVO {
  seasonNumber?: number;
  /** What is left of the season, in milliseconds. */
  time: number;
  /** 0 is the top division. */
  league?: number;
  region?: string;
}
