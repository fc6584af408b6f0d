import type { MatchType } from '#game/constants/contest/MatchType';
import type { TeamAvatarViewVO } from '../../team/vo/TeamAvatarViewVO';

/** A competition's place on a shelf, with or without a trophy. */
export interface LobbyPlayerSeasonTrophyVO {
  type: MatchType;
  title: string;
  /** Null while the place on the shelf is empty. */
  place: number | null;
  hasReward: boolean;
  /** It waits, unlit, to be revealed. */
  isNew: boolean;
  region: string | null;
  /** Only of a trophy that was won with another team than the shelf's. */
  teamAvatar: TeamAvatarViewVO | null;
}
