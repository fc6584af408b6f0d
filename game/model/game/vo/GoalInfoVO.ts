/*
 * Describes one goal with its scorer and an optional assist.
 */
import type { LobbyPlayerVO } from './LobbyPlayerVO';

export interface GoalInfoVO {
  distance: number;
  minute: number;
  isMyTeam: boolean;
  mainPlayer: LobbyPlayerVO;
  assistPlayer?: LobbyPlayerVO;
}
