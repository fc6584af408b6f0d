/*
 * Builds a record of the opponent, handed on as it came, and the match, read by the quick-match
 * parser. Missing data throws, which buildResponse turns into a failed response.
 */
import type { EnterMatchResponseVO } from '#game/model/contest/vo/EnterMatchResponseVO';
import type { EnterSegmentJson } from '#game/model/network/wire/contest';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { QuickMatchResponseParser } from '../quickMatch/QuickMatchResponseParser';

export class EnterSegmentResponseParser extends NetworkResponseParser {
  private readonly quickMatches = new QuickMatchResponseParser();

  override parseResponse(data: EnterSegmentJson): EnterMatchResponseVO {
    return { opponent: data.opponent, quickMatchInfo: this.quickMatches.parseMatch(data.quickMatchInfo) };
  }
}
