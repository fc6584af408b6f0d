/*
 * Builds a cup from its rounds, which the schedule parser reads, and its standing, in which each
 * place is kept with its parsed team. The work sits in parseCup, which also serves
 * GroupPlayoffResponseParser for a cup nested in another answer.
 */
import type { CupRoomVO } from '#game/model/cup/vo/CupRoomVO';
import type { CupJson } from '#game/model/network/wire/cup';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe } from '../reading';
import { ScheduleParser } from '../schedule/ScheduleParser';
import { TeamInfoParser } from '../team/TeamInfoParser';

export class CupResponseParser extends NetworkResponseParser {
  private readonly teams = new TeamInfoParser();
  private readonly schedule = new ScheduleParser();

  override parseResponse(data: Maybe<CupJson>): CupRoomVO {
    return this.parseCup(data);
  }

  /**
   * Missing json still gives a cup record and not null, since both lists are read through listOf.
   */
  parseCup(json: Maybe<CupJson>): CupRoomVO {
    return {
      rounds: listOf(json?.rounds).map((round) => this.schedule.parseRound(round)),
      standing: listOf(json?.standing).map(({ place, team }) => ({ place, team: this.teams.parseResponse(team) })),
    };
  }
}
