/*
 * Holds one match's end time, its result and both teams' scores, with a list of ranking lines for
 * each side.
 */
import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { QuickMatchRankingLineViewVO } from './QuickMatchRankingLineViewVO';

export interface QuickMatchRankingWindowVO {
  matchEndTs: number;
  /** As the player's team sees it. */
  matchStatus: ContestResultType;
  myTeamScore: number;
  enemyTeamScore: number;
  myTeamList: QuickMatchRankingLineViewVO[];
  enemyList: QuickMatchRankingLineViewVO[];
}
