/*
 * Holds one news message as the model uses it. NewsProxy changes `claimed` and `seen` in place, so
 * the objects in its list are shared state.
 */
import type { SlotActionType } from '#game/constants/game/SlotActionType';
import type { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface NewsMessageVO {
  messageId: string | number;
  userId: string;
  timestamp: number;
  type: NewsMessageType;
  /** The minigame that a present grants instead of goods. */
  action?: SlotActionType | null;
  multiplier?: number;
  /**
   * Null when there are no goods; the claim check then counts the value as 0.
   */
  reward: GoodsRewardVO | null;
  senderId?: string;
  senderAvatar: AvatarVO;
  senderNickname?: string;
  message?: string | null;
  claimed: boolean;
  seen: boolean;
}
