/*
 * Builds the store's products from short tables of amounts and prices. Gold packs and offers cost
 * dollars, while energy packs cost gold. A sale derives new packs and leaves the regular ones as
 * they are, rounding to whole cents: 4.99 at 20 percent off becomes 3.99. An offer's contents are
 * energy first, then gold, and both numbers also form its `skinId`, so changing them changes which
 * skin is named.
 */
import { GamePassProductType } from '#game/constants/store/GamePassProductType';
import { IAPProductType } from '#game/constants/store/IAPProductType';
import type { GamePassProductJson, StoreProductJson } from '#game/model/network/wire/store';
import { energy, gold } from './rules';

/** It runs for a share of each season, from its start. */
export const SALE = { percent: 20, share: 2 / 7 };

/**
 * The amount forms the `productId`, as in `gold_550`, so a new amount is also a new product. Icons
 * follow the position in the table, counted from 1, so reordering the rows changes them.
 */
export const GOLD_PACKS = [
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

/** The client only shows the marker, so the prices are cut here. */
export const goldPacksOnSale = (percent: number): StoreProductJson[] =>
  GOLD_PACKS.map((pack) => ({
    ...pack,
    price: { usd: Math.round((pack.price?.usd ?? 0) * (100 - percent)) / 100 },
    promotion: percent,
  }));

/**
 * Larger packs give a better rate: 25 energy for 50 gold is 2 gold each, 2000 for 2500 is 1.25.
 */
export const ENERGY_PACKS = [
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

/** They take turns. Each needs its pictures in "textures/images". */
export const OFFERS = [
  { name: 'starter', contents: [150, 200], usd: 1.99 },
  { name: 'power', contents: [500, 300], usd: 3.99 },
  { name: 'captain', contents: [800, 1500], usd: 9.99 },
].map(
  ({ name, contents, usd }): StoreProductJson => ({
    productId: `${name}_pack`,
    productName: `${name} pack`,
    type: IAPProductType.PERSONAL_OFFER,
    price: { usd },
    rewards: [energy(contents[0]), gold(contents[1])],
    skinId: `offer_${contents.join('_')}`,
  }),
);

/**
 * Unlike the packs, it lists no `rewards`, only a pass type.
 */
export const GOLDEN_PASS: GamePassProductJson = {
  productId: 'golden_boot_pass',
  productName: 'Golden pass',
  type: IAPProductType.GAME_PASS,
  passType: GamePassProductType.GOLDEN_BOOT,
  price: { usd: 4.99 },
};
