import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import type { TeamGeneralVO } from '#game/model/team/vo/TeamGeneralVO';

export interface ScheduleMatchVO {
  /** Missing for a pairing that is not played: with a result, it is a win by default. */
  matchId?: string;
  matchStart: number;
  matchEnd: number;
  /** Null while the place is not decided. */
  teamL: TeamGeneralVO | null;
  teamR: TeamGeneralVO | null;
  goalL?: number;
  goalR?: number;
  type?: CupMatchFinalType;
  /** As the left team sees it. */
  result?: ContestResultType;
  finished: boolean;
}
