import type { KeyValueStore } from './KeyValueStore';

/** A store that lasts as long as the page: for a browser that refuses storage, and for tests. */
export class MemoryStore implements KeyValueStore {
  private readonly values: Map<string, string>;

  constructor(values: Record<string, string> = {}) {
    this.values = new Map(Object.entries(values));
  }

  getItem(key: string): string | null {
    return this.values.get(key) ?? null;
  }

  setItem(key: string, value: string): void {
    this.values.set(key, value);
  }

  removeItem(key: string): void {
    this.values.delete(key);
  }
}
