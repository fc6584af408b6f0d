/*
 * Reads the answer to a team application: the state of free transfers and the gold that comes with
 * it.
 */
import type { ApplyTeamJson } from '#game/model/network/wire/team';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class ApplyTeamResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<ApplyTeamJson>): TeamApplicationResponseVO | null {
    if (!data) return null;
    // Zero free transfers and a false flag are kept as values. `gold` is a single item and is null
    // when absent.
    return { ...pick(data, 'freeTransferAvailable', 'freeTransfersLeft'), gold: this.goods.parse(data.gold) };
  }
}
