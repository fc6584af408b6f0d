import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { PenaltyRoomVO } from './PenaltyRoomVO';
import type { PenaltyUIPlayerVO } from './PenaltyStartGameVO';

/** What a page needs to offer the next game. A room that is no longer held gives neither. */
export type PenaltyRoomTermsVO = Partial<Pick<PenaltyRoomVO, 'finishTs' | 'entryPrice'>>;

/** The result of one shoot-out. */
export interface PenaltyRewardScreenVO extends PenaltyRoomTermsVO {
  rewards: readonly GoodsRewardVO[];
  gameResult: boolean;
  myPlayer: PenaltyUIPlayerVO;
  opponent: PenaltyUIPlayerVO;
  rank?: number | null;
}
