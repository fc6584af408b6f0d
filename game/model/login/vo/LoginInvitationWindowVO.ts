/*
 * What the login invitation shows: an optional reward and which logins to offer.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface LoginInvitationWindowVO {
  /** For attaching a platform. */
  reward?: GoodsRewardVO;
  debugLoginAvailable: boolean;
  appleLoginAvailable: boolean;
}
