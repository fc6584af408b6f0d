/*
 * Shapes the data of a league room. Every field is optional, and the player's team, quick match
 * and penalty room may also be null.
 */
import type { FeatureListJson } from './config';
import type { ContestJson, QuickMatchRoomJson } from './contest';
import type { PenaltyRoomJson } from './penalty';
import type { TeamJson } from './team';

export interface LeagueRoomJson {
  matches?: ContestJson[];
  myTeam?: TeamJson | null;
  teams?: TeamJson[];
  feature?: FeatureListJson;
  quickMatch?: QuickMatchRoomJson | null;
  penalty?: PenaltyRoomJson | null;
}
