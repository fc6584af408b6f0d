/*
 * Turns a table of teams into its size and its lines. Each line has the columns from
 * parseTeamStanding, which LeaderboardRoomParser uses too, and the wire's leagueId as `league`.
 * Missing data gives an empty record, while data without a size gives a size of 0.
 */
import type { GlobalLeaderboardVO } from '#game/model/leaderboard/vo/GlobalLeaderboardVO';
import type { GlobalLeaderboardJson } from '#game/model/network/wire/leaderboard';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe } from '../reading';
import { TeamInfoParser } from '../team/TeamInfoParser';
import { parseTeamStanding } from './parseTeamStanding';

export class GlobalLeaderboardParser extends NetworkResponseParser {
  private readonly teams = new TeamInfoParser();

  override parseResponse(data: Maybe<GlobalLeaderboardJson>): Partial<GlobalLeaderboardVO> {
    if (!data) return {};
    return {
      size: data.size ?? 0,
      list: listOf(data.standings).map((line) => ({ ...parseTeamStanding(line, this.teams), league: line.leagueId })),
    };
  }
}
