/*
 * Reads the result of a purchase check, renaming `token` to `instantGamesToken`. The answer must
 * be present.
 */
import type { PurchaseValidationJson } from '#game/model/network/wire/store';
import type { PurchaseValidationResponseVO } from '#game/model/store/vo/PurchaseValidationResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { pick } from '../reading';

export class PurchaseVerifyResponseParser extends NetworkResponseParser {
  override parseResponse(data: PurchaseValidationJson): PurchaseValidationResponseVO {
    // `needToConsume` sent as false is kept.
    return { ...pick(data, 'needToConsume', 'productId'), instantGamesToken: data.token };
  }
}
