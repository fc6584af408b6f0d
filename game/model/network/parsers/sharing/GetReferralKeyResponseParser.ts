/*
 * Reads the referral key; with an empty answer the record is still returned, with `key` undefined.
 */
import type { ReferralKeyJson } from '#game/model/network/wire/user';
import type { GetReferralKeyVO } from '#game/model/sharing/vo/GetReferralKeyVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import type { Maybe } from '../reading';

export class GetReferralKeyResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<ReferralKeyJson>): GetReferralKeyVO {
    return { key: data?.key };
  }
}
