/*
 * Reads the free-transfer state together with a sample of teams. The answer itself must be
 * present, because its fields are read without a null check; the list of teams in it may be
 * missing.
 */
import type { TransfersJson } from '#game/model/network/wire/team';
import type { GetTransfersResponseVO } from '#game/model/team/vo/GetTransfersResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, pick } from '../reading';
import { TeamInfoParser } from './TeamInfoParser';

export class GetTransfersResponseParser extends NetworkResponseParser {
  private readonly teams = new TeamInfoParser();

  override parseResponse(data: TransfersJson): GetTransfersResponseVO {
    return {
      ...pick(data, 'freeTransferAvailable', 'freeTransfersLeft'),
      teamSample: this.teams.parseTeams(listOf(data.teamSample)),
    };
  }
}
