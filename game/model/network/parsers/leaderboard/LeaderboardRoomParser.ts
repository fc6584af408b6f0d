/*
 * Builds a room from a table of teams, a schedule of rounds and a name. The common team columns
 * come from parseTeamStanding, and the columns added here get the names of the record, so `played`
 * becomes `games` and `draw` becomes `draws`. GroupPlayoffResponseParser calls parseRoom for each
 * of its groups.
 */
import type { LeaderboardRoomVO } from '#game/model/leaderboard/vo/LeaderboardRoomVO';
import type { LeaderboardRoomJson } from '#game/model/network/wire/leaderboard';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe } from '../reading';
import { ScheduleParser } from '../schedule/ScheduleParser';
import { TeamInfoParser } from '../team/TeamInfoParser';
import { parseTeamStanding } from './parseTeamStanding';

export class LeaderboardRoomParser extends NetworkResponseParser {
  private readonly teams = new TeamInfoParser();
  private readonly schedule = new ScheduleParser();

  override parseResponse(data: Maybe<LeaderboardRoomJson>): LeaderboardRoomVO {
    return this.parseRoom(data);
  }

  /**
   * Missing json still gives a room record and not null: both lists are read through listOf, and
   * the name is undefined.
   */
  parseRoom(json: Maybe<LeaderboardRoomJson>): LeaderboardRoomVO {
    return {
      list: listOf(json?.standings).map((line) => ({
        ...parseTeamStanding(line, this.teams),
        games: line.played,
        draws: line.draw,
        losses: line.loss,
        points: line.points,
        state: line.state,
      })),
      schedule: listOf(json?.schedule).map((round) => this.schedule.parseRound(round)),
      name: json?.name,
    };
  }
}
