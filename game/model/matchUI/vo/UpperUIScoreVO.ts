import type { GoalInfoVO } from '#game/model/game/vo/GoalInfoVO';
import type { UpperUITeamScoreVO } from './UpperUITeamScoreVO';

/** A side that is absent keeps what it shows. */
export interface UpperUIScoreVO {
  left?: UpperUITeamScoreVO;
  right?: UpperUITeamScoreVO;
  updateAnimated: boolean;
  goal?: GoalInfoVO;
}
