/*
 * Reads the store: blocks of products, personal offers, game passes and the running promotion.
 * Blocks and offers go through `parseStoreProduct`, which shares the basic fields and price with
 * game passes through `parseProduct`. Rewards are read by the goods parser.
 */
import type {
  GamePassProductJson,
  PriceJson,
  ProductJson,
  StoreBlockJson,
  StoreConfigJson,
  StoreProductJson,
} from '#game/model/network/wire/store';
import type { AbstractProductConfigVO } from '#game/model/store/vo/AbstractProductConfigVO';
import type { GamePassProductConfigVO } from '#game/model/store/vo/GamePassProductConfigVO';
import type { GetStoreConfigResponseVO } from '#game/model/store/vo/GetStoreConfigResponseVO';
import type { StoreConfigBlockVO } from '#game/model/store/vo/StoreConfigBlockVO';
import type { StoreConfigPriceVO } from '#game/model/store/vo/StoreConfigPriceVO';
import type { StoreConfigProductVO } from '#game/model/store/vo/StoreConfigProductVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class GetStoreConfigResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<StoreConfigJson>): Partial<GetStoreConfigResponseVO> {
    if (!data) return {};
    return {
      commonBlocks: listOf(data.commonProducts).map((json) => this.parseBlock(json)),
      internalBlocks: listOf(data.internalProducts).map((json) => this.parseBlock(json)),
      allPersonalOffers: this.parseProducts(data.allPersonalOffers),
      personalOffer: this.parseStoreProduct(data.personalOffer),
      gamePassProducts: listOf(data.gamePassProducts).map((json) => this.parseGamePassProduct(json)),
      ...pick(data, 'promotion', 'promotionEndTs'),
    } satisfies GetStoreConfigResponseVO;
  }

  /**
   * Also called from outside for a single offer, which is why it accepts a missing product and
   * returns null for it.
   */
  parseStoreProduct(json: Maybe<StoreProductJson>): StoreConfigProductVO | null {
    if (!json) return null;
    // The wire's `bestSeller` and `bestValue` get an `is` prefix in the record, so they cannot be
    // picked by name.
    return {
      ...this.parseProduct(json),
      ...pick(json, 'icon', 'megaOffer', 'promotion', 'skinId', 'viewSize'),
      rewards: this.goods.parseArray(json.rewards),
      isBestSeller: json.bestSeller,
      isBestValue: json.bestValue,
    };
  }

  /**
   * An empty block becomes an empty record, not null, so the list keeps its length and its entries
   * can be read without a check.
   */
  private parseBlock(json: Maybe<StoreBlockJson>): StoreConfigBlockVO {
    return json ? { id: json.blockId, type: json.type, products: this.parseProducts(json.products) } : {};
  }

  /**
   * Empty products stay as null in their place: [a, null, b] gives three entries, the second null.
   */
  private parseProducts(list: Maybe<(StoreProductJson | null)[]>): (StoreConfigProductVO | null)[] {
    return listOf(list).map((json) => this.parseStoreProduct(json));
  }

  private parseGamePassProduct(json: Maybe<GamePassProductJson>): GamePassProductConfigVO | null {
    return json ? { ...this.parseProduct(json), passType: json.passType } : null;
  }

  /**
   * Holds the fields that store products and game passes have in common; each caller adds its own
   * on top.
   */
  private parseProduct(json: ProductJson): AbstractProductConfigVO {
    return { ...pick(json, 'productId', 'productName'), productType: json.type, price: this.parsePrice(json.price) };
  }

  /**
   * A missing price gives an empty record, and a currency that is not sent is simply absent from
   * it.
   */
  private parsePrice(json: Maybe<PriceJson>): StoreConfigPriceVO {
    return json ? pick(json, 'usd', 'gold') : {};
  }
}
