import type { ContestMatchGoalVO } from '#game/model/contest/vo/ContestMatchGoalVO';

export interface FlyingGoalPointIconPayloadVO {
  kind: 'goalPoints';
  /** The side whose score gets the points. */
  isMyTeam: boolean;
  goal?: ContestMatchGoalVO;
  /** The scoring player. */
  targetId: string;
  /** The landing refreshes that side's score. */
  handleIconMovementCompleted: boolean;
  /** The ball may wear the player's golden skin. */
  goldenSkinEnabled: boolean;
}
