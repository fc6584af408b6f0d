/*
 * Gathers what the store shows and sends it out as one SET_DATA. The packs come from the store
 * proxy, on a phone narrowed to what its payments know, and are turned into cards for the view.
 * Nothing is changed in the proxy, so the command can be run again whenever prices, balances or
 * offers have changed.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { PaymentsProxy } from '#game/model/store/PaymentsProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import type { StoreProductViewVO } from '#game/model/store/vo/StoreProductViewVO';
import type { StoreProductVO } from '#game/model/store/vo/StoreProductVO';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { hasGoldFor } from './hasGoldFor';

export class UpdateStoreCommand extends SimpleCommand {
  execute(): void {
    const store = this.facade.retrieveProxy(StoreProxy);
    // Only the packs sold for money pass through the phone's list; internal products have no entry
    // there to look for and are taken as they are.
    const packs = PlatformUtils.isNative()
      ? store.products.flatMap((pack) => this.asListed(pack) ?? [])
      : store.products;
    this.sendNotification(StoreNotifications.SET_DATA, {
      commonProducts: packs.map((pack) => this.createCard(pack)),
      internalProducts: store.internalProducts.map((pack) => this.createCard(pack)),
      personalOffer: store.hasPersonalOffer() ? store.createPersonalOfferData(true) : undefined,
    });
  }

  /** With the price of the phone's store; none if that does not sell it. */
  private asListed(product: StoreProductVO): StoreProductVO | undefined {
    // The result is a copy with the listed price, so the catalogue keeps its own text, which also
    // serves when the listed price is empty.
    const listed = this.facade.retrieveProxy(PaymentsProxy).findProduct(product.productId);
    return listed && { ...product, priceText: listed.priceValue || product.priceText };
  }

  /**
   * A pack sold for money counts as affordable, since its price cannot be checked here; an
   * internal one is compared with the gold balance. The card shows the first reward alone, and
   * icon 1 and size 0 stand in where the product names none.
   */
  private createCard(product: StoreProductVO): StoreProductViewVO {
    const { productId, productType, isBestSeller, isBestValue, megaOffer, promotion, isInternalProduct } = product;
    return {
      ...{ productId, productType, isBestSeller, isBestValue, megaOffer, promotion },
      price: product.priceText,
      isAffordable: !isInternalProduct || hasGoldFor(product),
      isPriceInGold: isInternalProduct,
      icon: AssetsNames.getStoreProductIcon(productType, product.icon ?? 1),
      rewardValue: product.rewards?.at(0)?.value,
      viewSize: product.viewSize ?? 0,
    };
  }
}
