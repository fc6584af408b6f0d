import type { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** One shoot-out. */
export interface PenaltyGameVO {
  /** This client opens the peer link. */
  isHost: boolean;
  /** The player's role in the first round. */
  mode: PenaltyGameMode;
  goalkeeperReactionTime: number;
  opponentId: string;
  opponentName: string;
  opponentAvatar: AvatarVO;
  opponentColors: number[];
  opponentUniform: number;
  roundCount: number;
  singleplayer: boolean;
  timestamp: number;
}
