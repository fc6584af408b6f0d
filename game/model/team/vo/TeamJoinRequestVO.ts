import type { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import type { GeneralPlayerVO } from './GeneralPlayerVO';
import type { TeamViewVO } from './TeamViewVO';

/** One row of the captain's requests window. */
export interface TeamJoinRequestVO extends Pick<GeneralPlayerVO, 'id' | 'name' | 'level' | 'avatar'> {
  status: TeamApplicationStatus;
  expirationTs: number;
  hasEmptySlots: boolean;
  /** The applicant's present team. */
  team?: TeamViewVO;
}
