/*
 * Reads a schedule round by round. Each round parses its matches, and each match its two teams,
 * for which the general team data is filled in by the team parser.
 */
import type { ScheduleMatchJson, ScheduleRoundJson } from '#game/model/network/wire/cup';
import type { TeamGeneralJson } from '#game/model/network/wire/team';
import type { ScheduleMatchVO } from '#game/model/schedule/vo/ScheduleMatchVO';
import type { ScheduleRoundVO } from '#game/model/schedule/vo/ScheduleRoundVO';
import { TeamGeneralVO } from '#game/model/team/vo/TeamGeneralVO';
import { listOf, type Maybe, pick } from '../reading';
import { TeamInfoParser } from '../team/TeamInfoParser';

export class ScheduleParser {
  private readonly teams = new TeamInfoParser();

  parseRound(json: ScheduleRoundJson): ScheduleRoundVO {
    // A round without matches keeps its timestamp and gets an empty list.
    return { timestamp: json.timestamp, matches: listOf(json.matches).map((match) => this.parseMatch(match)) };
  }

  parseMatch(json: ScheduleMatchJson): ScheduleMatchVO {
    // Goals of 0 survive `pick`, so a 0:0 match carries both values, while a match without goals
    // has neither key.
    return {
      ...pick(json, 'matchId', 'matchStart', 'matchEnd', 'goalL', 'goalR', 'type', 'result', 'finished'),
      teamL: this.parseTeam(json.teamL),
      teamR: this.parseTeam(json.teamR),
    };
  }

  /**
   * Fills a new `TeamGeneralVO` on each call, so no two matches share one. An absent team is null.
   */
  private parseTeam(json: Maybe<TeamGeneralJson>): TeamGeneralVO | null {
    return json ? this.teams.fillGeneralData(new TeamGeneralVO(), json) : null;
  }
}
