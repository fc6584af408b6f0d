/*
 * Reads the social id and level of a user. An empty answer gives an empty record, and a level of 0
 * is kept.
 */
import type { SocialUserDataJson } from '#game/model/network/wire/user';
import type { GetSocialUserDataResponseVO } from '#game/model/social/vo/GetSocialUserDataResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { type Maybe, pick } from '../reading';

export class GetSocialUserDataResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<SocialUserDataJson>): GetSocialUserDataResponseVO {
    return data ? pick(data, 'socialId', 'level') : {};
  }
}
