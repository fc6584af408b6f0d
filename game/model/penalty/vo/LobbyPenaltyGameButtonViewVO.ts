/** The penalty room as its card in the match list shows it. */
export interface LobbyPenaltyGameButtonViewVO {
  id: string;
  startTs: number;
  finishTs: number;
  currentOnline: number;
  entryPrice: number;
  ranking?: number | null;
}
