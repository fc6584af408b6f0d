/*
 * Turns the fetched catalogue into the store proxy's blocks, product lists, promotion and current
 * personal offer. Parts missing from the answer become empty or undefined, so nothing of the
 * former catalogue is left behind.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StoreProxy } from '#game/model/store/StoreProxy';
import type { GetStoreConfigResponseVO } from '#game/model/store/vo/GetStoreConfigResponseVO';
import type { StoreConfigBlockVO } from '#game/model/store/vo/StoreConfigBlockVO';

/** Replaces the whole catalogue. */
export class HandleGetStoreConfigResponseCommand extends SimpleCommand<Partial<GetStoreConfigResponseVO>> {
  execute({ body: config }: Notification<Partial<GetStoreConfigResponseVO>>): void {
    const store = this.facade.retrieveProxy(StoreProxy);
    const common = config.commonBlocks ?? [];
    // The two kinds of block are numbered apart; the internal ones are moved behind the others.
    const shift = Math.max(0, ...common.map(({ id = 0 }) => id)) + 1;
    // With common ids 0, 1 and 4 the shift is 5, so internal blocks 0 and 2 become 5 and 7 and
    // cannot clash with them.
    const internal = (config.internalBlocks ?? []).map((block) => ({ ...block, id: (block.id ?? 0) + shift }));
    // A product for which no store product comes back is left out of the list, not kept as a hole.
    const convert = ({ id, products = [] }: StoreConfigBlockVO) =>
      products.flatMap((product) => store.createStoreProductFromConfig(product, id) ?? []);

    store.blocks = [...common, ...internal].map(({ id = 0, type }) => ({ id, type }));
    store.products = common.flatMap(convert);
    store.internalProducts = internal.flatMap(convert);
    // Personal offers belong to no block, so they are converted without a block id.
    store.personalOffers = convert({ products: config.allPersonalOffers });
    store.gamePassProducts = config.gamePassProducts?.filter((pass) => pass !== null) ?? [];
    store.promotion = config.promotion;
    store.promotionEndTs = config.promotionEndTs;
    store.setCurrentPersonalOffer(store.createStoreProductFromConfig(config.personalOffer));
  }
}
