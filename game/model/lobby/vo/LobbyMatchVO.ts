import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { MatchType } from '#game/constants/contest/MatchType';
import type { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';

/** One match as the lobby shows it: a card of the match list or a line of a schedule. */
export interface LobbyMatchVO {
  id?: string;
  /** The main type: a group or play-off match goes by its cup. */
  matchType: MatchType;
  timeStart: number;
  timeEnd?: number;
  /** Missing while the team is not known. */
  teamL?: TeamViewVO;
  teamR?: TeamViewVO;
  goalsL?: number;
  goalsR?: number;
  finished?: boolean;

  // Of a contest of the player's team.
  title?: string | null;
  region?: string;
  /** In whole days. */
  seasonDuration?: number;
  /** From 1. */
  seasonDay?: number;
  hasReward?: boolean;

  // Of a card in the match list.
  /** The one match whose Play button is big. */
  firstActive?: boolean;
  /** A training match. */
  tutorialMode?: boolean;
  /** A training match that cannot be entered yet. */
  locked?: boolean;

  // Of a scheduled match.
  result?: ContestResultType;
  cupType?: CupMatchFinalType;
}
