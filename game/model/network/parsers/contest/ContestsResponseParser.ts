/*
 * Turns a list of contests into records sorted by matchStart, earliest first, with
 * ContestInfoResponseParser reading each entry.
 */
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { ContestJson } from '#game/model/network/wire/contest';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, present } from '../reading';
import { ContestInfoResponseParser } from './ContestInfoResponseParser';

export class ContestsResponseParser extends NetworkResponseParser {
  private readonly contests = new ContestInfoResponseParser();

  override parseResponse(data: Maybe<ContestJson[]>): ContestVO[] {
    const contests = listOf(data).map((json) => this.contests.parseResponse(json));
    // The nulls must be out before the sort, whose comparison reads matchStart. Starts of 30, 10
    // and 20 come out as 10, 20, 30.
    return present(contests).sort((a, b) => a.matchStart - b.matchStart);
  }
}
