/*
 * The shop's offers, purchases and personal offers are served here, with prices taken from the
 * catalogue and the running sale from the shop.
 */
import type { PersonalOfferClosedJson, PurchaseValidationJson, StoreConfigJson } from '#game/model/network/wire/store';
import { get, post, Service } from '../http/Route';
import { ENERGY_PACKS, GOLD_PACKS, GOLDEN_PASS, goldPacksOnSale, OFFERS } from '../world/catalogue';

export const storeRoutes = [
  get(Service.PAYMENT, '/config', ({ world: { shop }, me }): StoreConfigJson => {
    // Asked once, so that prices, percentage and end time belong to the same sale. Without a sale,
    // the plain gold packs go out and both promotion fields are undefined.
    const sale = shop.sale();
    return {
      commonProducts: [{ blockId: 1, type: 1, products: sale ? goldPacksOnSale(sale.percent) : GOLD_PACKS }],
      internalProducts: [{ blockId: 1, type: 1, products: ENERGY_PACKS }],
      allPersonalOffers: OFFERS,
      personalOffer: shop.offerFor(me),
      gamePassProducts: [GOLDEN_PASS],
      promotion: sale?.percent,
      promotionEndTs: sale?.end,
    };
  }),

  post(Service.PAYMENT, '/validate', ({ world, me, body, save }): PurchaseValidationJson => {
    const productId = body.text('productId');
    const needToConsume = world.shop.sell(me, productId, body.optionalText('purchaseToken'));
    // The phone's store closes a paid order on this answer, and would not bring it again if we lost it.
    if (needToConsume) save();
    return { productId, needToConsume };
  }),

  post(Service.PAYMENT, '/personalOffer/offerClosed', ({ world: { shop }, me }): PersonalOfferClosedJson => {
    // The current offer is passed before the next one is asked for; the other way round, the
    // answer would name the offer just closed.
    shop.passOffer(me);
    return { nextPersonalOffer: shop.offerFor(me) };
  }),
];
