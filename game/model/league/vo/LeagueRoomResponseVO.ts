/*
 * What the answer for a league room carries: its matches, teams and features, along with the
 * player's own team, the quick match and the penalty room, each of which may be null.
 */
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { FeatureVO } from '#game/model/feature/vo/FeatureVO';
import type { PenaltyRoomVO } from '#game/model/penalty/vo/PenaltyRoomVO';
import type { QuickMatchGeneralResponseVO } from '#game/model/quickMatch/vo/QuickMatchGeneralResponseVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

export interface LeagueRoomResponseVO {
  /** Earliest first. */
  matches: ContestVO[];
  myTeam: TeamVO | null;
  teams: TeamVO[];
  feature: FeatureVO[];
  quickMatch: QuickMatchGeneralResponseVO | null;
  penalty: PenaltyRoomVO | null;
}
