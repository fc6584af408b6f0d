import type { LobbyPlayerVO } from '#game/model/lobby/vo/LobbyPlayerVO';

export interface GoalInfoVO {
  distance: number;
  minute: number;
  isMyTeam: boolean;
  mainPlayer: LobbyPlayerVO;
  assistPlayer?: LobbyPlayerVO;
}
