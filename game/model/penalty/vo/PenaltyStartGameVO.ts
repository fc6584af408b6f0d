/*
 * Gathers what starts a shoot-out: the rules picked from the game's own record, the names and
 * avatars for the top bar, and the two 3D players. Picked fields follow `PenaltyGameVO` when their
 * types change there.
 */
import type { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';
import type { PenaltyGameVO } from './PenaltyGameVO';

export interface PenaltyUIPlayerVO {
  name: string;
  avatar?: AvatarVO | null;
}

export interface PenaltyTopUIVO {
  roundCount: number;
  myPlayer: PenaltyUIPlayerVO;
  opponent: PenaltyUIPlayerVO;
}

/** What the field needs to play one shoot-out. */
export interface PenaltyStartGameVO
  extends Pick<PenaltyGameVO, 'isHost' | 'mode' | 'roundCount' | 'singleplayer' | 'goalkeeperReactionTime'> {
  ui: PenaltyTopUIVO;
  myPlayer: Player3DVO;
  opponent: Player3DVO;
}
