/*
 * Fills one row of the penalty ranking: the base class takes the line first, then the player is
 * shown from the same data.
 */
import type { LeaderboardPenaltyLineViewVO } from '#game/model/penalty/vo/LeaderboardPenaltyViewVO';
import { AbstractPrizeLineViewLogic } from '#game/view/vl/leaderboard/AbstractPrizeLineViewLogic';

export class LeaderboardPenaltyLineViewLogic extends AbstractPrizeLineViewLogic<LeaderboardPenaltyLineViewVO> {
  override setData(line: LeaderboardPenaltyLineViewVO): void {
    super.setData(line);
    this.showPlayer(line);
  }
}
