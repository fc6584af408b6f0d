import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** The opponent of a minigame. */
export interface AbstractMinigameInfoVO {
  opponentId: string;
  opponentName: string;
  opponentLevel: number;
  opponentAvatar: AvatarVO;
}
