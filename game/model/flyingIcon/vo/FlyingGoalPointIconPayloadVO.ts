import type { ContestMatchGoalVO } from '#game/model/contest/vo/ContestMatchGoalVO';
import type { FlyingIconPayloadVO } from './FlyingIconPayloadVO';

export interface FlyingGoalPointIconPayloadVO extends FlyingIconPayloadVO {
  /** The side whose score gets the points. */
  isMyTeam: boolean;
  goal?: ContestMatchGoalVO;
  /** The scoring player. */
  targetId: string;
  /** The landing refreshes that side's score. */
  handleIconMovementCompleted: boolean;
}
