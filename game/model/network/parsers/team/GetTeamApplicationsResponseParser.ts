/*
 * Turns the answer that lists team applications into value objects, each holding the applicant's
 * own fields and the team that came with it. Control runs from the whole answer to the list and on
 * to the single entry, whose nested team goes to TeamInfoParser. The list step is public because
 * TeamUpdateResponseParser calls it directly with a bare list.
 */
import type { TeamApplicationJson, TeamApplicationsJson } from '#game/model/network/wire/team';
import type { GetTeamApplicationsVO } from '#game/model/team/vo/GetTeamApplicationsVO';
import type { TeamApplicationVO } from '#game/model/team/vo/TeamApplicationVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick, present } from '../reading';
import { TeamInfoParser } from './TeamInfoParser';

export class GetTeamApplicationsResponseParser extends NetworkResponseParser {
  private readonly teams = new TeamInfoParser();

  /**
   * A missing answer gives null, while an answer without a list gives an object whose applications
   * are empty.
   */
  override parseResponse(data: Maybe<TeamApplicationsJson>): GetTeamApplicationsVO | null {
    return data ? { applications: this.parseApplications(data.applications) } : null;
  }

  parseApplications(list: Maybe<TeamApplicationJson[]>): TeamApplicationVO[] {
    // An absent entry maps to null and is then dropped, so three entries with one null yield two
    // applications.
    return present(listOf(list).map((json) => this.parseApplication(json)));
  }

  parseApplication(json: Maybe<TeamApplicationJson>): TeamApplicationVO | null {
    if (!json) return null;
    return {
      ...pick(
        json,
        'id',
        'name',
        'level',
        'avatar',
        'avatarId',
        'premiumUntil',
        'viewType',
        'status',
        'createdTs',
        'expirationTime',
      ),
      team: this.teams.parseResponse(json.team),
    };
  }
}
