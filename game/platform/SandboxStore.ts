import { engine } from '#engine/core/Engine';
import type { KeyValueStore } from './KeyValueStore';
import { MemoryStore } from './MemoryStore';
import type { StoreListener, StoreListing, StorePlugin } from './StorePlugin';

export type PaymentChoice = 'pay' | 'cancel' | 'fail';

/** Puts the payment dialog before whoever plays. */
export type PaymentDialog = (productId: string) => Promise<PaymentChoice>;

const orderKey = (productId: string) => `testStore.${productId}`;

/**
 * Stands in for the phone's store: it sells whatever is registered, at the catalogue's price, and charges nothing.
 * As with a real one, a paid order outlasts the page until the game has finished it.
 */
export class SandboxStore implements StorePlugin {
  verbosity = 0;
  products: StoreListing[] = [];
  private listener: StoreListener | undefined;

  constructor(
    private readonly storage: KeyValueStore = new MemoryStore(),
    private readonly dialog: PaymentDialog = async () => 'pay',
  ) {}

  listen(listener: StoreListener): void {
    this.listener = listener;
  }

  register(id: string, type: string): void {
    if (!this.find(id)) this.products.push({ id, type, valid: true, title: id, price: '', currency: 'USD' });
  }

  refresh(): void {
    queueMicrotask(() => {
      for (const product of this.products) this.listener?.valid(product);
      this.listener?.ready();
      for (const product of this.products) this.approveIfPaid(product);
    });
  }

  /** What is paid and not yet finished is not paid again. */
  async order(id: string): Promise<void> {
    const product = this.find(id);
    if (!product || this.approveIfPaid(product)) return;
    const choice = await this.dialog(id);
    if (choice === 'cancel') this.listener?.cancelled(product);
    else if (choice === 'fail') this.listener?.error(new Error('The test payment failed, as chosen'));
    else {
      this.storage.setItem(orderKey(id), `sandbox:${id}:${engine.clock.date()}-${Math.floor(engine.random() * 1e9)}`);
      this.approveIfPaid(product);
    }
  }

  finish(id: string): void {
    this.storage.removeItem(orderKey(id));
  }

  private find(id: string): StoreListing | undefined {
    return this.products.find((product) => product.id === id);
  }

  private approveIfPaid(product: StoreListing): boolean {
    const token = this.storage.getItem(orderKey(product.id));
    if (token)
      this.listener?.approved({ ...product, transaction: { id: token, purchaseToken: token, receipt: token } });
    return Boolean(token);
  }
}
