import type { Host } from '../core/Host';
import { Asset, type AssetType } from './Asset';
import type { AssetSource } from './AssetSource';
import { Texture } from './Texture';

export type LoadCallback<T> = (error: Error | undefined, asset?: T) => void;

const RETRY_DELAY = 500;

const toError = (reason: unknown): Error => (reason instanceof Error ? reason : new Error(String(reason)));

/** Every asset of the game, by path. Loaded assets stay; their reference counts tell what is in use. */
export class AssetBundle {
  private readonly loaded = new Map<string, Asset>();
  private readonly loading = new Map<string, Promise<Asset>>();
  /** Loaded without some asset that they need; the next load asks for it again. */
  private readonly incomplete = new Set<string>();
  private readonly remote = new Map<string, Promise<Texture>>();
  private readonly pending = new Set<Promise<unknown>>();

  constructor(
    private readonly host: Host,
    private readonly sources: readonly AssetSource[],
  ) {}

  /** Whether some load has not answered yet. */
  get busy(): boolean {
    return this.pending.size > 0;
  }

  /** An asset that is loaded already; never loads. */
  get<T extends Asset = Asset>(path: string, type?: AssetType<T>): T | undefined {
    const asset = this.loaded.get(path);
    return asset instanceof (type ?? Asset) ? (asset as T) : undefined;
  }

  /** A loaded asset answers inside the call, any other later. A missing one is an error to the callback. */
  load<T extends Asset = Asset>(path: string, type: AssetType<T> | undefined, done: LoadCallback<T>): void {
    const hit = this.get(path, type);
    if (hit && !this.incomplete.has(path)) done(undefined, hit);
    else this.answer(this.fetch(path, type), done);
  }

  /** Loads without anyone waiting for it; a failure is only reported. */
  request(path: string): void {
    this.load(path, undefined, (error) => error && console.error(error));
  }

  async fetch<T extends Asset = Asset>(path: string, type?: AssetType<T>): Promise<T> {
    const asset = (!this.incomplete.has(path) && this.loaded.get(path)) || (await this.loadOnce(path));
    if (type && !(asset instanceof type)) throw new Error(`The asset "${path}" is of another type`);
    return asset as T;
  }

  /** A picture from the network. It is fetched once; every answer comes after the call has returned. */
  loadRemote(url: string, retries: number, done: LoadCallback<Texture>): void {
    const texture = this.remote.get(url) ?? this.host.loadImage(url).then((image) => new Texture(image));
    this.remote.set(url, texture);
    this.answer(texture, (error, loaded) => {
      if (error && this.remote.get(url) === texture) this.remote.delete(url);
      if (error && retries > 0) this.host.clock.after(RETRY_DELAY, () => this.loadRemote(url, retries - 1, done));
      else done(error, loaded);
    });
  }

  /** Runs the callback after the present call stack, counted as a load under way. */
  defer(callback: () => void): void {
    this.answer(Promise.resolve(), callback);
  }

  /** Settles once every load has answered, also those that the answers started. */
  async idle(): Promise<void> {
    while (this.busy) await Promise.all(this.pending);
  }

  /** What a callback throws stays an unhandled error of its own: it is never taken for a failed load. */
  private answer<T>(result: Promise<T>, done: LoadCallback<T>): void {
    const answered = result
      .then(
        (value) => done(undefined, value),
        (reason) => done(toError(reason)),
      )
      .finally(() => this.pending.delete(answered));
    this.pending.add(answered);
  }

  private loadOnce(path: string): Promise<Asset> {
    const loading = this.loading.get(path) ?? this.read(path).finally(() => this.loading.delete(path));
    this.loading.set(path, loading);
    return loading;
  }

  private async read(path: string): Promise<Asset> {
    const assets = await this.sources.find((source) => source.has(path))?.load(path, this.host);
    const asset = assets?.get(path);
    if (!assets || !asset) throw new Error(`There is no asset "${path}"`);
    // A prefab that lacks a picture is still worth showing.
    await Promise.all(asset.dependencies.map((other) => this.fetch(other).catch((error) => console.error(error))));
    if (asset.dependencies.every((other) => this.loaded.has(other) && !this.incomplete.has(other)))
      this.incomplete.delete(path);
    else this.incomplete.add(path);
    for (const [name, other] of assets) {
      // Kin that need assets of their own wait until they are asked for.
      if (this.loaded.has(name) || (other !== asset && other.dependencies.length > 0)) continue;
      other.path = name;
      this.loaded.set(name, other);
    }
    return this.loaded.get(path) ?? asset;
  }
}
