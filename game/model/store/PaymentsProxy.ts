import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { isSameId } from '#game/utils/isSameId';
import type { PurchaseProductVO } from './vo/PurchaseProductVO';

/** Stands between the game and the platform's store. As it is, it sells nothing. */
export class PaymentsProxy extends ModelProxy {
  static readonly NAME = ProxyNames.PAYMENTS;

  private isInitialized = false;

  constructor() {
    super(PaymentsProxy.NAME);
  }

  get initialized(): boolean {
    return this.isInitialized;
  }

  /** What the platform's store really sells. */
  get products(): readonly PurchaseProductVO[] {
    return [];
  }

  /** Calls back once a run. */
  init(callback: () => void): void {
    if (this.isInitialized) return;
    this.isInitialized = true;
    callback();
  }

  findProduct(id: string): PurchaseProductVO | undefined {
    return this.products.find((product) => isSameId(product.id, id));
  }

  makePurchase(_productId: string): void {}

  finishTransaction(_productId: string): void {}
}
