export type AssetType<T extends Asset = Asset> = abstract new (...args: never[]) => T;

export abstract class Asset {
  /** Set by the bundle; empty for an asset made at run time. */
  path = '';
  private references = 0;

  get refCount(): number {
    return this.references;
  }

  get isInUse(): boolean {
    return this.references > 0;
  }

  /** The paths of the assets that must be loaded before this one counts as loaded. */
  get dependencies(): readonly string[] {
    return [];
  }

  addRef(): void {
    this.references++;
  }

  decRef(): void {
    this.references = Math.max(this.references - 1, 0);
  }
}
