/*
 * Builds a team from its wire form in a fixed order: general data and emblem, the remaining plain
 * fields, the players, then level and online state. The last two steps are calls on the team
 * itself and run once its fields and sorted players are in place. Null data gives null, which
 * parseTeams drops from its list.
 */
import type { TeamAvatarJson, TeamGeneralJson, TeamJson } from '#game/model/network/wire/team';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import type { TeamGeneralVO } from '#game/model/team/vo/TeamGeneralVO';
import { TeamVO } from '#game/model/team/vo/TeamVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick, present } from '../reading';
import { GetTeamCurrentOnlineResponseParser } from './GetTeamCurrentOnlineResponseParser';
import { TeamPlayerParser } from './TeamPlayerParser';

/** Every answer that carries a team or an emblem reads it through this parser. */
export class TeamInfoParser extends NetworkResponseParser {
  private readonly players = new TeamPlayerParser();
  private readonly online = new GetTeamCurrentOnlineResponseParser();

  override parseResponse(data: Maybe<TeamJson>): TeamVO | null {
    if (!data) return null;
    const team = this.fillGeneralData(new TeamVO(), data);
    Object.assign(
      team,
      pick(data, 'league', 'maxPlayers', 'botCount', 'selectedLevelLimit', 'approvalPending', 'transferLocked'),
    );
    // Null players go before the sort, whose comparator reads the level on both sides and would
    // throw on null.
    team.players = present(listOf(data.players).map((json) => this.players.parseTeamPlayer(json)));
    // Highest level first: levels 3, 9, 5 become 9, 5, 3, and equal levels keep their wire order.
    team.players.sort((a, b) => b.level - a.level);
    team.processLevel();
    team.updateOnline(this.online.parseResponse(data.online));
    return team;
  }

  parseTeams(list: readonly TeamJson[]): TeamVO[] {
    return present(list.map((json) => this.parseResponse(json)));
  }

  /**
   * Fills the object it is given and returns that same object, so parseResponse gets its TeamVO
   * back with the full type.
   */
  fillGeneralData<Team extends TeamGeneralVO>(team: Team, json: TeamGeneralJson): Team {
    team.avatar = this.parseAvatar(json.avatar);
    return Object.assign(
      team,
      pick(json, 'id', 'name', 'description', 'region', 'uniform', 'colors', 'levelLimit', 'accessLimited'),
    );
  }

  parseAvatar(json: Maybe<TeamAvatarJson>): TeamAvatarVO | null {
    return json ? new TeamAvatarVO(json.frame, json.pattern, json.symbol, json.colors) : null;
  }
}
