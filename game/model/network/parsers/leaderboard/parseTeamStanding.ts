/*
 * Gives the wire's team columns the names used in the records, so `standing` becomes `rank` and
 * `level` becomes `stars`.
 */
import type { AbstractLeaderboardTeamVO } from '#game/model/leaderboard/vo/AbstractLeaderboardTeamVO';
import type { TeamStandingJson } from '#game/model/network/wire/leaderboard';
import type { TeamInfoParser } from '../team/TeamInfoParser';

/** The columns that every table of teams has. */
export function parseTeamStanding(json: TeamStandingJson, teams: TeamInfoParser): AbstractLeaderboardTeamVO {
  // The avatar is read by the caller's own parser, so no new one is made for each line.
  return {
    teamId: json.teamId,
    teamName: json.name,
    teamAvatar: teams.parseAvatar(json.avatar),
    rank: json.standing,
    wins: json.win,
    stars: json.level,
  };
}
