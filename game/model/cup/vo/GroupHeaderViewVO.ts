import type { MatchType } from '#game/constants/contest/MatchType';
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';

export interface GroupHeaderViewVO {
  availableGroup: readonly string[] | undefined;
  myGroup: string | undefined;
  /** From 0; -1 when no play-off match lies ahead. */
  playoffRound: number;
  playoffRoundsTotal: number;
  /** None for a player without a team. */
  teamAvatar: TeamAvatarViewVO | undefined;
  timerEnd: number;
  title: string;
  type: MatchType;
  tournamentIsAvailable: boolean;
}
