/*
 * Holds the products on sale and finds them by id or type. Configs become products in
 * createStoreProductFromConfig, which settles the currency and the price text. The current
 * personal offer is kept apart from the list of all offers, and its price is taken from the
 * platform's store through PaymentsProxy where that lists it. The methods about the current offer
 * therefore depend on setCurrentPersonalOffer having been called.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { GamePassProductType } from '#game/constants/store/GamePassProductType';
import type { IAPProductType } from '#game/constants/store/IAPProductType';
import { isSameId } from '#game/utils/isSameId';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { PaymentsProxy } from './PaymentsProxy';
import type { GamePassProductConfigVO } from './vo/GamePassProductConfigVO';
import type { PersonalOfferViewVO } from './vo/PersonalOfferViewVO';
import type { PurchaseProductVO } from './vo/PurchaseProductVO';
import type { StoreBlockVO } from './vo/StoreBlockVO';
import type { StoreConfigProductVO } from './vo/StoreConfigProductVO';
import type { StoreProductVO } from './vo/StoreProductVO';

type RealMoneyProduct = StoreProductVO | GamePassProductConfigVO;

/**
 * Compares with isSameId instead of ===, and the first match wins when an id occurs twice.
 */
const findById = <Product extends RealMoneyProduct>(products: readonly Product[], id: string): Product | undefined =>
  products.find(({ productId }) => isSameId(productId, id));

/** The catalogue, as the payment service last sent it. */
export class StoreProxy extends ModelProxy {
  static readonly NAME = ProxyNames.STORE;

  /** Bought with real money. */
  products: StoreProductVO[] = [];
  /** Bought with gold. */
  internalProducts: StoreProductVO[] = [];
  /**
   * Every offer, current or not, so that the phone's store can be told of them all.
   */
  personalOffers: StoreProductVO[] = [];
  gamePassProducts: GamePassProductConfigVO[] = [];
  blocks: StoreBlockVO[] | undefined;
  /** The discount of the running sale, in per cent. */
  promotion: number | null | undefined;
  promotionEndTs: number | undefined;
  storePopupOnLobbyLoadedShown = false;

  private currentOffer: StoreProductVO | undefined;

  constructor() {
    super(StoreProxy.NAME);
  }

  get isPromotionAvailable(): boolean {
    // Null and undefined both mean that there is no sale.
    return this.promotion != null;
  }

  getCurrentPersonalOffer(): StoreProductVO | undefined {
    return this.currentOffer;
  }

  setCurrentPersonalOffer(product: StoreProductVO | undefined): void {
    this.currentOffer = product;
  }

  /** Among what can be bought with real money now: of the personal offers, only the current one. */
  getProduct(productId: string): RealMoneyProduct | undefined {
    const offers = this.currentOffer ? [this.currentOffer] : [];
    // The order matters for a repeated id: ordinary products come before the offer, and game
    // passes last.
    return findById([...this.products, ...offers, ...this.gamePassProducts], productId);
  }

  getInternalProduct(productId: string): StoreProductVO | undefined {
    return findById(this.internalProducts, productId);
  }

  /** Everything that the phone's store must know. */
  getStoreProducts(): RealMoneyProduct[] {
    // The current offer is not added separately, so it must also be in personalOffers to be
    // registered with the phone's store and recognised by hasProduct.
    return [...this.products, ...this.personalOffers, ...this.gamePassProducts];
  }

  hasProduct(productId: string): boolean {
    return findById(this.getStoreProducts(), productId) !== undefined;
  }

  getProductsByType(type: IAPProductType): StoreProductVO[] {
    return this.products.filter(({ productType }) => productType === type);
  }

  getProductByType(type: IAPProductType): StoreProductVO | undefined {
    // The first product of the type in catalogue order, or undefined if there is none.
    return this.getProductsByType(type).at(0);
  }

  hasProductByType(type: IAPProductType): boolean {
    return this.getProductByType(type) !== undefined;
  }

  getGamePassProductByType(type: GamePassProductType): GamePassProductConfigVO | undefined {
    return this.gamePassProducts.find(({ passType }) => passType === type);
  }

  createStoreProductFromConfig(
    config: StoreConfigProductVO | null | undefined,
    blockId?: number,
  ): StoreProductVO | undefined {
    if (!config) return undefined;
    // The price object is left out of the copy; priceText and priceValue take its place.
    const { price, ...product } = config;
    // A gold price decides, even beside one in dollars. Gold 50 gives an internal product with the
    // text "50" and the value 50; without gold, usd 4.99 gives "$ 4.99" and 4.99. With neither,
    // the text is empty.
    return price.gold == null
      ? {
          ...product,
          blockId,
          isInternalProduct: false,
          priceText: price.usd == null ? '' : `$ ${price.usd}`,
          priceValue: price.usd,
        }
      : { ...product, blockId, isInternalProduct: true, priceText: String(price.gold), priceValue: price.gold };
  }

  createPersonalOfferData(isBanner: boolean): PersonalOfferViewVO | undefined {
    if (!this.currentOffer) return undefined;
    const { productId, skinId, priceText } = this.currentOffer;
    // The price from the platform's store comes first; the catalogue's text serves when the offer
    // is not listed there or has no price.
    return { id: productId, skinId, price: this.findListedOffer()?.priceValue || priceText, isBanner };
  }

  /** On a phone, whether its store sells the current offer. Elsewhere true, even without an offer. */
  hasPersonalOffer(): boolean {
    // Off the phone the lookup is skipped, since the answer does not depend on it.
    return !PlatformUtils.isNative() || this.findListedOffer() !== undefined;
  }

  private findListedOffer(): PurchaseProductVO | undefined {
    // Undefined without a current offer, and also when the platform's store does not list it.
    return this.currentOffer && this.facade.retrieveProxy(PaymentsProxy).findProduct(this.currentOffer.productId);
  }
}
