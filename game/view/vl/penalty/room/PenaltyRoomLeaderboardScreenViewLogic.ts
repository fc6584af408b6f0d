/*
 * Shows the ranking page: one object supplies both the terms of the next game, which the base
 * class draws, and the lines, which go to the leaderboard.
 */
import type { PenaltyLeaderboardScreenVO } from '#game/model/penalty/vo/LeaderboardPenaltyViewVO';
import { AbstractPenaltyRoomPlayPageViewLogic } from './AbstractPenaltyRoomPlayPageViewLogic';
import { LeaderboardPenaltyViewLogic } from './LeaderboardPenaltyViewLogic';

/** The room's ranking. */
export class PenaltyRoomLeaderboardScreenViewLogic extends AbstractPenaltyRoomPlayPageViewLogic {
  readonly leaderboard = new LeaderboardPenaltyViewLogic(this.viewData.require('Leaderboard'));

  setData(page: PenaltyLeaderboardScreenVO): void {
    this.setTerms(page);
    this.leaderboard.setLines(page.leaderboard);
  }
}
