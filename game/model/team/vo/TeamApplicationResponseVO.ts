/*
 * Holds the free transfer state and, if not null, the gold after applying to a team.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface TeamApplicationResponseVO {
  freeTransferAvailable: boolean;
  freeTransfersLeft: number;
  /** The balance afterwards. */
  gold: GoodsRewardVO | null;
}
