/*
 * Reads the offer that follows a closed personal offer, using the store parser so that both have
 * the same shape.
 */
import type { PersonalOfferClosedJson } from '#game/model/network/wire/store';
import type { PersonalOfferClosedResponseVO } from '#game/model/store/vo/PersonalOfferClosedResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import type { Maybe } from '../reading';
import { GetStoreConfigResponseParser } from './GetStoreConfigResponseParser';

export class PersonalOfferClosedResponseParser extends NetworkResponseParser {
  private readonly store = new GetStoreConfigResponseParser();

  override parseResponse(data: Maybe<PersonalOfferClosedJson>): PersonalOfferClosedResponseVO {
    // With an empty answer or no next offer, `personalOffer` is null, but the record itself is
    // always there.
    return { personalOffer: this.store.parseStoreProduct(data?.nextPersonalOffer) };
  }
}
