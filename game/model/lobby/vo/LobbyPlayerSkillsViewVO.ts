import type { PlayerSkillVO } from '../../player/vo/PlayerSkillVO';

export interface LobbyPlayerSkillsViewVO extends Required<PlayerSkillVO> {
  /** Those not spent yet. */
  skillPoints: number;
}
