/*
 * Hands each part of a league room to the parser that knows it and gathers the contests, the own
 * team, the list of teams, the feature, the quick match and the penalty room in one record. An
 * answer without data is valid and gives null. Data of the wrong kind throws, and buildResponse
 * makes a failed response of it.
 */
import type { LeagueRoomResponseVO } from '#game/model/league/vo/LeagueRoomResponseVO';
import type { LeagueRoomJson } from '#game/model/network/wire/league';
import { ContestsResponseParser } from '../contest/ContestsResponseParser';
import { FeatureParser } from '../feature/FeatureParser';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { PenaltyGameResponseParser } from '../penalty/PenaltyGameResponseParser';
import { QuickMatchResponseParser } from '../quickMatch/QuickMatchResponseParser';
import { listOf, type Maybe } from '../reading';
import { TeamInfoParser } from '../team/TeamInfoParser';

export class LeagueRoomResponseParser extends NetworkResponseParser {
  private readonly contests = new ContestsResponseParser();
  private readonly teams = new TeamInfoParser();
  private readonly features = new FeatureParser();
  private readonly quickMatches = new QuickMatchResponseParser();
  private readonly penalty = new PenaltyGameResponseParser();

  override parseResponse(data: Maybe<LeagueRoomJson>): LeagueRoomResponseVO | null {
    // Covers undefined as well as null, and has to stand before the next check: typeof undefined
    // is not 'object', so an answer without data would throw there.
    if (data == null) return null;
    // Read as a room without a team, it would send a member to team selection.
    if (typeof data !== 'object' || Array.isArray(data)) throw new TypeError('The league room is no record');
    // The matches arrive here already sorted by their start, as ContestsResponseParser returns
    // them.
    return {
      matches: this.contests.parseResponse(data.matches),
      myTeam: this.teams.parseResponse(data.myTeam),
      teams: this.teams.parseTeams(listOf(data.teams)),
      feature: this.features.parseResponse(data.feature),
      quickMatch: this.quickMatches.parse(data.quickMatch),
      penalty: this.penalty.parseRoom(data.penalty),
    };
  }
}
