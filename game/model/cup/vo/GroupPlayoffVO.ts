import type { LeaderboardRoomVO } from '#game/model/leaderboard/vo/LeaderboardRoomVO';
import type { CupRoomVO } from './CupRoomVO';

/** A tournament of groups followed by a play-off. */
export interface GroupPlayoffVO {
  availableGroups?: string[];
  myGroup?: string;
  /** The tables fetched so far. */
  groups: LeaderboardRoomVO[];
  playoff: CupRoomVO;
  tornamentIsAvailable: boolean;
}

/** The room of a cup that has not begun: one empty table, and no play-off. */
export const createUnavailableRoom = (): GroupPlayoffVO => ({
  groups: [{ list: [], schedule: [] }],
  playoff: { rounds: [], standing: [] },
  tornamentIsAvailable: false,
});
