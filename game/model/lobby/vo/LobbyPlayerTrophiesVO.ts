import type { LobbyPlayerTrophyShelfVO } from './LobbyPlayerTrophyShelfVO';

export interface LobbyPlayerTrophiesVO {
  /** The current season, then the past ones from the latest on. */
  history: LobbyPlayerTrophyShelfVO[];
  currentSeason: LobbyPlayerTrophyShelfVO;
}
