/*
 * One player's line in a side's goal point statistics, marked as own player or team.
 */
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface UpperUIGoalPointsStatsPlayerVO {
  userId: string;
  name: string;
  avatar: AvatarVO;
  isMe: boolean;
  isMyTeam: boolean;
  /** From 1. */
  position: number;
  score: number;
}
