import type { PlayerSkillVO } from '../../player/vo/PlayerSkillVO';

/** How many points go to each skill. */
export type LobbyPlayerSkillsEditViewVO = Required<PlayerSkillVO>;
