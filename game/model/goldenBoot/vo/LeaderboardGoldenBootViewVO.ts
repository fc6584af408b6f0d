/*
 * The golden boot ranking as shown: players' lines and the size of the whole.
 */
import type { BaseLeaderboardViewVO } from '#game/model/leaderboard/vo/BaseLeaderboardViewVO';
import type { LeaderboardGoldenBootLineViewVO } from './LeaderboardGoldenBootLineViewVO';

export type LeaderboardGoldenBootViewVO = BaseLeaderboardViewVO<LeaderboardGoldenBootLineViewVO>;
