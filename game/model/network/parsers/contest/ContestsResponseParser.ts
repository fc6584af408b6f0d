import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { ContestJson } from '#game/model/network/wire/contest';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, required } from '../reading';
import { ContestInfoResponseParser } from './ContestInfoResponseParser';

export class ContestsResponseParser extends NetworkResponseParser {
  private readonly contests = new ContestInfoResponseParser();

  override parseResponse(data: Maybe<ContestJson[]>): ContestVO[] {
    return listOf(data)
      .map((json) => required(this.contests.parseResponse(json)))
      .sort((a, b) => a.matchStart - b.matchStart);
  }
}
