export interface LobbyTutorialLockedMatchVO {
  /** The one in which new teams start. */
  league: number;
}
