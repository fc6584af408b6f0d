/*
 * Lets a list of teams take a new level for a single team without being refilled.
 */
import type { AbstractTeamLeaderboardLineViewVO } from '#game/model/leaderboard/vo/AbstractTeamLeaderboardLineViewVO';
import type { LeaderboardRoomUpdateTeamLevelVO } from '#game/model/leaderboard/vo/LeaderboardRoomUpdateTeamLevelVO';
import { AbstractLeaderboardViewLogic } from './AbstractLeaderboardViewLogic';
import type { AbstractTeamLeaderboardLineViewLogic } from './AbstractTeamLeaderboardLineViewLogic';

export abstract class AbstractTeamLeaderboardListViewLogic<
  Data extends AbstractTeamLeaderboardLineViewVO,
> extends AbstractLeaderboardViewLogic<Data, AbstractTeamLeaderboardLineViewLogic<Data>> {
  /**
   * Searches the lines now in the list, pinned ones included. A team that has no line there is
   * passed over.
   */
  updateTeamLevel({ teamId, level }: LeaderboardRoomUpdateTeamLevelVO): void {
    this._lines.find(({ id }) => id === teamId)?.setLevel(level);
  }
}
