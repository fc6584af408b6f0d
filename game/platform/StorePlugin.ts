export const CONSUMABLE = 'consumable';

/** Google Play gives a token and a receipt, the App Store only its own receipt. */
export interface StoreTransaction {
  id?: string;
  purchaseToken?: string;
  receipt?: string;
  appStoreReceipt?: string;
}

export interface StoreListing {
  readonly id: string;
  readonly type: string;
  /** The store knows the product and sells it. */
  readonly valid: boolean;
  readonly title: string;
  /** Ready to show, in the player's currency. */
  readonly price: string;
  readonly currency: string;
  /** The last one; some stores give it as JSON text. */
  readonly transaction?: StoreTransaction | string | null;
}

export interface StoreListener {
  ready(): void;
  valid(product: StoreListing): void;
  /** Also for an order of an earlier run that was never finished. */
  approved(product: StoreListing): void;
  cancelled(product: StoreListing): void;
  error(error: unknown): void;
}

/** The phone's store. Any call may throw, and `refresh` may never lead to `ready`. */
export interface StorePlugin {
  verbosity: number;
  /** The registered products. */
  readonly products: readonly StoreListing[];
  listen(listener: StoreListener): void;
  register(id: string, type: string): void;
  refresh(): void;
  order(id: string): void;
  finish(id: string): void;
}
