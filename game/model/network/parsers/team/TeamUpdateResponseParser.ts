/*
 * Combines the gold, team and applications of a team update, handing each to the parser that also
 * reads it in other answers. The parts are independent, so a missing team gives null there and
 * leaves the applications as they are.
 */
import type { TeamUpdateJson } from '#game/model/network/wire/team';
import type { TeamUpdateResponseVO } from '#game/model/team/vo/TeamUpdateResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import type { Maybe } from '../reading';
import { GetScoreResponseParser } from '../score/GetScoreResponseParser';
import { GetTeamApplicationsResponseParser } from './GetTeamApplicationsResponseParser';
import { TeamInfoParser } from './TeamInfoParser';

export class TeamUpdateResponseParser extends NetworkResponseParser {
  private readonly score = new GetScoreResponseParser();
  private readonly teams = new TeamInfoParser();
  private readonly applications = new GetTeamApplicationsResponseParser();

  override parseResponse(data: Maybe<TeamUpdateJson>): TeamUpdateResponseVO | null {
    if (!data) return null;
    // Missing applications stay null, but an empty array is truthy and gives an empty list, so
    // "not sent" and "none left" remain distinct.
    return {
      gold: this.score.parseScore(data.gold),
      team: this.teams.parseResponse(data.team),
      applications: data.applications ? this.applications.parseApplications(data.applications) : null,
    };
  }
}
