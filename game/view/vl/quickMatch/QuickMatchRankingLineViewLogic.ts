/*
 * Fills one player's ranking line, renaming the flag and reward fields to what `showPlayer` takes.
 */
import type { QuickMatchRankingLineViewVO } from '#game/model/quickMatch/vo/QuickMatchRankingLineViewVO';
import { AbstractPrizeLineViewLogic } from '#game/view/vl/leaderboard/AbstractPrizeLineViewLogic';

export class QuickMatchRankingLineViewLogic extends AbstractPrizeLineViewLogic<QuickMatchRankingLineViewVO> {
  override setData(line: QuickMatchRankingLineViewVO): void {
    super.setData(line);
    this.showPlayer({ ...line, country: line.flag, rewards: line.reward });
    // Comes last, so the dash replaces any rank written above.
    if (!line.qualified) this.rankLabel.string = '-';
  }
}
