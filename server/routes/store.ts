import { GamePassProductType } from '#game/constants/store/GamePassProductType';
import { IAPProductType } from '#game/constants/store/IAPProductType';
import type { GamePassProductJson, StoreConfigJson, StoreProductJson } from '#game/model/network/wire/store';
import { get, Service } from '../http/Route';
import { energy, gold } from '../world/rules';

const SALE_PERCENT = 20;
/** The part of each season, from its start, in which the sale runs. */
const SALE_SHARE = 2 / 7;

const GOLD_PACKS = [
  { amount: 100, usd: 0.99 },
  { amount: 550, usd: 4.99, bestSeller: true },
  { amount: 1200, usd: 9.99 },
  { amount: 2600, usd: 19.99 },
  { amount: 7000, usd: 49.99, megaOffer: true },
  { amount: 15000, usd: 99.99, bestValue: true },
].map(
  ({ amount, usd, ...markers }, index): StoreProductJson => ({
    productId: `gold_${amount}`,
    productName: `${amount} gold`,
    type: IAPProductType.COMMON,
    price: { usd },
    rewards: [gold(amount)],
    icon: index + 1,
    ...markers,
  }),
);

const ENERGY_PACKS = [
  { amount: 25, cost: 50 },
  { amount: 60, cost: 100, bestSeller: true },
  { amount: 160, cost: 250 },
  { amount: 350, cost: 500 },
  { amount: 750, cost: 1000 },
  { amount: 2000, cost: 2500, bestValue: true },
].map(
  ({ amount, cost, ...markers }, index): StoreProductJson => ({
    productId: `energy_${amount}`,
    productName: `${amount} energy`,
    type: IAPProductType.INTERNAL,
    price: { gold: cost },
    rewards: [energy(amount)],
    icon: index + 1,
    ...markers,
  }),
);

const STARTER_OFFER: StoreProductJson = {
  productId: 'offer_starter',
  productName: 'Starter pack',
  type: IAPProductType.PERSONAL_OFFER,
  price: { usd: 1.99 },
  rewards: [energy(150), gold(200)],
  skinId: 'starter',
};

const GOLDEN_PASS: GamePassProductJson = {
  productId: 'golden_boot_pass',
  productName: 'Golden pass',
  type: IAPProductType.GAME_PASS,
  passType: GamePassProductType.GOLDEN_BOOT,
  price: { usd: 4.99 },
};

export const storeRoutes = [
  get(Service.PAYMENT, '/config', ({ world }): StoreConfigJson => {
    const { start, end } = world.state.season;
    const saleEnd = start + Math.round(SALE_SHARE * (end - start));
    const promotion = world.now < saleEnd ? SALE_PERCENT : undefined;
    return {
      commonProducts: [{ blockId: 1, type: 1, products: GOLD_PACKS.map((pack) => ({ ...pack, promotion })) }],
      internalProducts: [{ blockId: 1, type: 1, products: ENERGY_PACKS }],
      allPersonalOffers: [STARTER_OFFER],
      // An offer is announced only with its pictures, and there are none to serve.
      personalOffer: null,
      gamePassProducts: [GOLDEN_PASS],
      promotion,
      promotionEndTs: promotion && saleEnd,
    };
  }),
];
