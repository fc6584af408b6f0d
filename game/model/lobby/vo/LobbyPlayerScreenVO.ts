/*
 * Bundles what the player screen displays with what can be edited there.
 */
import type { LobbyPlayerEditVO } from './LobbyPlayerEditVO';
import type { LobbyPlayerInfoVO } from './LobbyPlayerInfoVO';

export interface LobbyPlayerScreenVO {
  infoData: LobbyPlayerInfoVO;
  editData: LobbyPlayerEditVO;
}
