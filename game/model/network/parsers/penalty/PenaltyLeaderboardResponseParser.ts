/*
 * Reads a penalty leaderboard, adding the country to each standing of the common player kind.
 */
import type { PenaltyLeaderboardJson } from '#game/model/network/wire/penalty';
import type { PenaltyLeaderboardVO } from '#game/model/penalty/vo/PenaltyLeaderboardVO';
import { parsePlayerStanding } from '../leaderboard/parsePlayerStanding';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { type Maybe, pick } from '../reading';

export class PenaltyLeaderboardResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<PenaltyLeaderboardJson>): PenaltyLeaderboardVO | null {
    if (!data) return null;
    // An empty entry stays in place, so positions in the list do not shift. With no standings at
    // all the field is null, which differs from an empty board.
    return {
      ...pick(data, 'size', 'myRank', 'totalPoints'),
      standings: data.standings?.map((json) => json && { ...parsePlayerStanding(json), country: json.country }) ?? null,
    };
  }
}
