import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface AddFriendsPopupVO {
  /** For each friend who joins. */
  reward?: GoodsRewardVO;
}
