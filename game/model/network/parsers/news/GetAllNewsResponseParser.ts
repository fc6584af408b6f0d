/*
 * Reads a list of news messages, leaving the content of each to the message parser.
 */
import type { NewsMessageJson } from '#game/model/network/wire/news';
import type { NewsMessageVO } from '#game/model/news/vo/NewsMessageVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, present } from '../reading';
import { NewsMessageParser } from './NewsMessageParser';

export class GetAllNewsResponseParser extends NetworkResponseParser {
  private readonly messages = new NewsMessageParser();

  override parseResponse(data: Maybe<NewsMessageJson[]>): NewsMessageVO[] {
    // Gaps go first, since `parse` reads fields without a null check: [a, null, b] gives two
    // messages.
    return present(listOf(data)).map((json) => this.messages.parse(json));
  }
}
