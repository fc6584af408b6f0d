export interface LobbyScheduleDayVO {
  /** A room counts its days from 1, a cup from 0. */
  round: number;
  roundCount: number;
  isCurrent: boolean;
  date: Date;
}
