/*
 * Holds what the trophy reward window shows: the trophy, its season and place, the team and the
 * rewards; league and region may be absent.
 */
import type { MatchType } from '#game/constants/contest/MatchType';
import type { GoodsRewardVO } from '../../score/vo/GoodsRewardVO';
import type { TeamAvatarViewVO } from '../../team/vo/TeamAvatarViewVO';

export interface TrophyRewardWindowVO {
  title: string;
  type: MatchType;
  place: number;
  season: number;
  league?: number;
  region?: string;
  teamAvatar: TeamAvatarViewVO;
  teamName: string;
  rewards: readonly GoodsRewardVO[];
}
