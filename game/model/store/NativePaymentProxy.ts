/*
 * Connects the game's purchases to the phone's store plugin. init registers the catalogue and
 * waits for the store or a time limit; makePurchase then places an order, and the outcome comes
 * back through the listeners set in openStore. An approved order goes out as a notification for
 * validation, and finishTransaction closes it in a later call. Listings are read from the plugin
 * each time, so products that become valid after the time limit still appear.
 */
import { engine } from '#engine/core/Engine';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { PurchaseState } from '#game/constants/store/PurchaseState';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { platform } from '#game/platform/Platform';
import type { StoreListing, StorePlugin, StoreTransaction } from '#game/platform/StorePlugin';
import { CONSUMABLE } from '#game/platform/StorePlugin';
import { parseJson } from '#game/utils/parseJson';
import { PaymentsProxy } from './PaymentsProxy';
import { StoreProxy } from './StoreProxy';
import type { PurchaseProductVO } from './vo/PurchaseProductVO';
import type { PurchaseTransactionVO } from './vo/PurchaseTransactionVO';

const DEBUG_VERBOSITY = 4;

/** Sells through Google Play or the App Store. */
export class NativePaymentProxy extends PaymentsProxy {
  /** How long the loading waits for a store that stays silent. */
  static readonly INITIALIZATION_SKIP_TIME = 5000;

  /**
   * Callbacks of init calls made before the store was ready; they are emptied in one go.
   */
  private readonly waiting: (() => void)[] = [];

  override get products(): readonly PurchaseProductVO[] {
    return (platform.store?.products ?? [])
      .filter(({ valid, type }) => valid && type === CONSUMABLE)
      .map(({ id, title, price, currency }) => ({ id, name: title, priceValue: price, currencyCode: currency }));
  }

  /** A reload may ask again before the store has answered; the store is still opened only once. */
  override init(callback: () => void): void {
    // push returns the new length: the first caller gets 1 and opens the store, a second gets 2
    // and merely waits. Once initialized, a callback is neither kept nor called.
    if (this.initialized || this.waiting.push(callback) > 1) return;
    const complete = () => {
      timer.cancel();
      // The parent's init runs its callback only the first time, so a store that gets ready after
      // the time limit changes nothing here.
      super.init(() => {
        for (const waiter of this.waiting.splice(0)) waiter();
      });
    };
    // The timer must exist before the store is opened, because complete cancels it and may be
    // called straight away.
    const timer = engine.clock.after(NativePaymentProxy.INITIALIZATION_SKIP_TIME, complete);
    if (!platform.store || !this.openStore(platform.store, complete)) complete();
  }

  override makePurchase(productId: string): void {
    const valid = findListing(productId)?.valid ?? false;
    // Never the listing itself: its last transaction holds the purchase token and the receipt.
    console.log(`payment proxy make start: ${productId}, valid: ${valid}`);
    // An invalid or unknown product still ends the purchase, so that whoever waits for
    // END_PURCHASE is released.
    if (valid) this.order(productId);
    else this.endPurchase('ProductInvalid');
  }

  override finishTransaction(productId: string): void {
    if (findListing(productId)) platform.store?.finish(productId);
  }

  private order(productId: string): void {
    console.log('MAKE PURCHASE');
    platform.store?.order(productId);
  }

  /** False when the store could not be set up. */
  private openStore(store: StorePlugin, ready: () => void): boolean {
    try {
      if (EnvironmentConfig.debug) store.verbosity = DEBUG_VERBOSITY;
      // The listeners come first and the products next, so that refresh finds both in place.
      store.listen({
        ready,
        valid: () => console.log('PRODUCT VALID'),
        approved: (product) => this.onApproved(product),
        cancelled: () => this.endPurchase('STORE CANCELLED'),
        error: () => this.endPurchase('STORE ERROR'),
      });
      for (const { productId } of this.facade.retrieveProxy(StoreProxy).getStoreProducts()) {
        store.register(productId, CONSUMABLE);
      }
      store.refresh();
      return true;
    } catch (error) {
      console.error(error);
      return false;
    }
  }

  private onApproved(product: StoreListing): void {
    console.log('APPROVED');
    // hasProduct looks through all personal offers, not just the current one, so an order for an
    // offer that has since been replaced is still passed on.
    if (!this.facade.retrieveProxy(StoreProxy).hasProduct(product.id)) return;
    this.sendNotification(PurchaseNotifications.VALIDATE_PURCHASE, createTransaction(product));
  }

  private endPurchase(reason: string): void {
    console.log(reason);
    this.sendNotification(PurchaseNotifications.END_PURCHASE);
  }
}

const findListing = (productId: string) => platform.store?.products.find(({ id }) => id === productId);

/**
 * The transaction may be an object, a JSON text or missing. The text
 * {"id":"7","purchaseToken":"t"} gives the token "t", the transaction id "7" and no receipt, while
 * an App Store receipt fills in for both token and receipt.
 */
function createTransaction({ id, transaction }: StoreListing): PurchaseTransactionVO {
  const fields: StoreTransaction = typeof transaction === 'string' ? readTransaction(transaction) : (transaction ?? {});
  return {
    state: PurchaseState.PURCHASED,
    skuId: id,
    token: fields.purchaseToken || fields.appStoreReceipt,
    receipt: fields.receipt || fields.appStoreReceipt,
    transactionId: fields.id,
  };
}

/** Without a token the payment service refuses the order, and the player is told. */
function readTransaction(text: string): StoreTransaction {
  return parseJson<StoreTransaction>(text) ?? {};
}
