export interface LobbyQuickMatchViewVO {
  matchId: string;
  startTs: number;
  finishTs: number;
  finished?: boolean;
  /** Team ids. */
  teamL: string;
  teamR: string;
  onlineL: number;
  onlineR: number;
  rewardAvailable: boolean;
  /** 0.25 stands for 25 per cent. */
  xpBonus: number;
}
