/*
 * Describes the penalty leaderboard for display, from the single line through the whole board to
 * the screen that joins the board with the terms of its room.
 */
import type { AbstractLeaderboardLineViewVO } from '#game/model/leaderboard/vo/AbstractLeaderboardLineViewVO';
import type { BaseLeaderboardViewVO } from '#game/model/leaderboard/vo/BaseLeaderboardViewVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';
import type { PenaltyRoomTermsVO } from './PenaltyRewardScreenVO';

export interface LeaderboardPenaltyLineViewVO extends AbstractLeaderboardLineViewVO {
  avatar: AvatarVO;
  score: number;
  country?: string;
  /** The score reaches the room's border. */
  qualified: boolean;
  /** What the place wins at the room's end. */
  rewards: GoodsRewardVO[];
}

export type LeaderboardPenaltyViewVO = BaseLeaderboardViewVO<LeaderboardPenaltyLineViewVO>;

/**
 * The inherited `finishTs` and `entryPrice` are both optional, so a screen must be able to show
 * the board without them.
 */
export interface PenaltyLeaderboardScreenVO extends PenaltyRoomTermsVO {
  leaderboard: LeaderboardPenaltyViewVO;
}
