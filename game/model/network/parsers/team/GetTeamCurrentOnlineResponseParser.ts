/*
 * Reduces online records to user id, online flag and last-seen value, one result per record in the
 * same order; TeamInfoParser feeds it a team's online list.
 */
import type { OnlineJson } from '#game/model/network/wire/team';
import type { TeamPlayerOnlineResponseVO } from '#game/model/team/vo/TeamPlayerOnlineResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';

export class GetTeamCurrentOnlineResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<OnlineJson[]>): TeamPlayerOnlineResponseVO[] {
    return listOf(data).map((json) => pick(json, 'userId', 'online', 'lastSeen'));
  }
}
