import type { StoreProductJson } from '#game/model/network/wire/store';
import { Refusal } from '../Refusal';
import { ENERGY_PACKS, GOLD_PACKS, GOLDEN_PASS, OFFERS, SALE } from './catalogue';
import { gold } from './rules';
import type { Person } from './State';
import { digest } from './secrets';
import type { World } from './World';

/** The payment service: what is on offer, and the goods for what has been paid. */
export class Shop {
  constructor(private readonly world: World) {}

  sale(): { percent: number; end: number } | undefined {
    const { state, now, options } = this.world;
    const { start, end: seasonEnd } = state.season;
    const end = start + Math.round(SALE.share * (seasonEnd - start));
    return options.promotions && now < end ? { percent: SALE.percent, end } : undefined;
  }

  offerFor({ account }: Person): StoreProductJson | undefined {
    return this.world.options.promotions ? OFFERS[account.offersPassed % OFFERS.length] : undefined;
  }

  /** The offer has been closed or bought. */
  passOffer(person: Person): void {
    person.account.offersPassed++;
  }

  /** Returns whether it was paid with money, so that the phone's store has an order to finish. */
  sell(person: Person, productId: string, token: string | undefined): boolean {
    const forGold = ENERGY_PACKS.find((pack) => pack.productId === productId);
    if (forGold) {
      this.world.wallets.pay(person, gold(forGold.price?.gold ?? 0));
      this.world.wallets.grant(person, ...(forGold.rewards ?? []));
    } else this.sellForMoney(person, productId, token);
    return !forGold;
  }

  /** A token that comes again is an order that the phone has not finished: it is confirmed, and brings nothing more. */
  private sellForMoney(person: Person, productId: string, token: string | undefined): void {
    const { state, wallets, goldenBoot } = this.world;
    const goods = [...GOLD_PACKS, ...OFFERS].find((product) => product.productId === productId);
    if (!goods && productId !== GOLDEN_PASS.productId) throw new Refusal('No such product');
    if (!token?.startsWith(`sandbox:${productId}:`))
      throw new Refusal('Not a receipt of the test store for this product');
    if (state.orders.has(digest(token))) return;
    state.orders.set(digest(token), person.id);
    if (!goods) goldenBoot.activatePass(person);
    else wallets.grant(person, ...(goods.rewards ?? []));
    if (productId === this.offerFor(person)?.productId) this.passOffer(person);
  }
}
