import type { SlotActionType } from '#game/constants/game/SlotActionType';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** One present on offer: goods, or an action with its multiplier. */
export interface PresentInfoVO {
  id: number;
  name: string;
  avatar: AvatarVO;
  reward: GoodsRewardVO | null;
  /** The size of the goods icon, 1 to 3. */
  rewardViewType: number;
  action?: SlotActionType;
  multiplier?: number;
}
