import type { MatchType } from '#game/constants/contest/MatchType';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';

export interface SeasonTrophyVO {
  season: number;
  type: MatchType;
  place: number;
  /** The player has not seen it yet. */
  isNew: boolean;
  teamId: string;
  teamName: string;
  /** 0 is the top division. */
  league: number;
  region: string;
  teamAvatar: TeamAvatarVO | null;
  /** What is still to be claimed. */
  rewards: GoodsRewardVO[] | null;
  /** The competitions open to the team in that season. */
  availableMatches: MatchType[];
}
