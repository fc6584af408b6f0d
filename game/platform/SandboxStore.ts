import { engine } from '#engine/core/Engine';
import type { StoreListener, StoreListing, StorePlugin, StoreTransaction } from './StorePlugin';

/** Stands in for the phone's store: it sells whatever is registered, at the catalogue's price, and charges nothing. */
export class SandboxStore implements StorePlugin {
  verbosity = 0;
  products: StoreListing[] = [];

  private listener: StoreListener | undefined;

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
    });
  }

  order(id: string): void {
    const token = `sandbox-${engine.clock.date()}-${Math.floor(engine.random() * 1e9)}`;
    const product = this.setTransaction(id, { id: token, purchaseToken: token, receipt: token });
    if (product) queueMicrotask(() => this.listener?.approved(product));
  }

  finish(id: string): void {
    this.setTransaction(id, undefined);
  }

  private find(id: string): StoreListing | undefined {
    return this.products.find((product) => product.id === id);
  }

  private setTransaction(id: string, transaction: StoreTransaction | undefined): StoreListing | undefined {
    const product = this.find(id);
    return product && Object.assign(product, { transaction });
  }
}
