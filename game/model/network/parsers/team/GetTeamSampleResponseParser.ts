/*
 * Reads a bare array of teams through TeamInfoParser; absent data stays null while an empty array
 * gives an empty list, so a caller can tell them apart.
 */
import type { TeamJson } from '#game/model/network/wire/team';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe } from '../reading';
import { TeamInfoParser } from './TeamInfoParser';

export class GetTeamSampleResponseParser extends NetworkResponseParser {
  private readonly teams = new TeamInfoParser();

  override parseResponse(data: Maybe<TeamJson[]>): TeamVO[] | null {
    return data ? this.teams.parseTeams(listOf(data)) : null;
  }
}
