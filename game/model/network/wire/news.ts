/*
 * Shapes a message of the news feed and the answer to claiming its reward. A message names its
 * minigame by type alone, while the claim's answer has the action's data.
 */
import type { SlotActionType } from '#game/constants/game/SlotActionType';
import type { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { GoActionJson } from './game';
import type { GoodsJson, StaminaJson } from './goods';
import type { LevelUpJson } from './player';

export interface NewsMessageJson {
  /**
   * Either type may come, so a strict comparison with an id from elsewhere can miss; NewsProxy
   * compares through `isSameId`.
   */
  messageId: string | number;
  userId: string;
  timestamp: number;
  type: NewsMessageType;
  action?: SlotActionType | null;
  multiplier?: number;
  reward?: GoodsJson | null;
  senderId?: string;
  senderAvatar?: string;
  senderAvatarId?: number;
  premiumUntil?: number;
  senderNickname?: string;
  message?: string | null;
  claimed: boolean;
  seen: boolean;
}

export interface NewsClaimJson extends StaminaJson {
  messageId: string | number;
  messageReward?: GoodsJson | null;
  levelUp?: LevelUpJson | null;
  action?: GoActionJson | null;
  matchId?: string;
  segmentId?: number;
}
