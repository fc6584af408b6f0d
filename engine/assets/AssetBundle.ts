import { AudioClip } from '../audio/AudioClip';
import type { Timer } from '../core/Clock';
import type { Host } from '../core/Host';
import { Asset, type AssetType } from './Asset';
import type { AssetSource } from './AssetSource';
import { PictureSource } from './PictureSource';
import { SpriteFrame } from './SpriteFrame';
import { Texture } from './Texture';

type LoadCallback<T> = (error: Error | undefined, asset?: T) => void;

const RETRY_DELAY = 500;
/** What is released may be wanted again by the very next scenario. */
const FREEING_DELAY = 2000;

const toError = (reason: unknown): Error => (reason instanceof Error ? reason : new Error(String(reason)));

/**
 * Every asset of the game, by path. What has been asked for stays until it is released, and then only its pictures
 * go, as far as nothing else needs them: the rest is small, or code that a page cannot unload.
 */
export class AssetBundle {
  private readonly loaded = new Map<string, Asset>();
  private readonly loading = new Map<string, Promise<Asset>>();
  /** Loaded without some asset that they need; the next load asks for it again. */
  private readonly incomplete = new Set<string>();
  /** Asked for from outside, and not released since. */
  private readonly wanted = new Set<string>();
  /** The loaded atlases and stand-alone pictures, each with all the assets that it brought. */
  private readonly sheets = new Set<ReadonlyMap<string, Asset>>();
  private freeing: Timer | undefined;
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
    this.wanted.add(path);
    const hit = this.get(path, type);
    if (hit && !this.incomplete.has(path)) done(undefined, hit);
    else this.answer(this.fetch(path, type), done);
  }

  /** Loads without anyone waiting for it; a failure is only reported. */
  request(path: string): void {
    this.load(path, undefined, (error) => error && console.error(error));
  }

  async fetch<T extends Asset = Asset>(path: string, type?: AssetType<T>): Promise<T> {
    this.wanted.add(path);
    const asset = this.complete(path) ?? (await this.loadOnce(path));
    if (type && !(asset instanceof type)) throw new Error(`The asset "${path}" is of another type`);
    return asset as T;
  }

  /** Brings an asset and all that it needs but its pictures, which wait for its load. */
  preload(path: string, done: LoadCallback<Asset>): void {
    this.wanted.add(path);
    const hit = this.get(path);
    if (hit) done(undefined, hit);
    else
      this.answer(
        this.read(path, (other) => !(this.sourceOf(other) instanceof PictureSource)),
        done,
      );
  }

  /** Gives back one reference. */
  release(asset: Asset): void {
    asset.decRef();
    if (asset.refCount > 0) return;
    this.wanted.delete(asset.path);
    this.freeSoon();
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

  private complete(path: string): Asset | undefined {
    return this.incomplete.has(path) ? undefined : this.loaded.get(path);
  }

  private sourceOf(path: string): AssetSource | undefined {
    return this.sources.find((source) => source.has(path));
  }

  private loadOnce(path: string): Promise<Asset> {
    const loading = this.loading.get(path) ?? this.read(path).finally(() => this.loading.delete(path));
    this.loading.set(path, loading);
    return loading;
  }

  private async read(path: string, isUrgent = (_dependency: string) => true): Promise<Asset> {
    const source = this.sourceOf(path);
    const assets = await source?.load(path, this.host);
    const asset = assets?.get(path);
    if (!assets || !asset) throw new Error(`There is no asset "${path}"`);
    const missing = asset.dependencies.filter((other) => !this.complete(other) && isUrgent(other));
    // A prefab that lacks a picture is still worth showing.
    await Promise.all(missing.map((other) => this.loadOnce(other).catch((error) => console.error(error))));
    if (asset.dependencies.every((other) => this.complete(other))) this.incomplete.delete(path);
    else this.incomplete.add(path);
    if (source instanceof PictureSource) this.sheets.add(assets);
    for (const [name, other] of assets) {
      // Kin that need assets of their own wait until they are asked for.
      if (this.loaded.has(name) || (other !== asset && other.dependencies.length > 0)) continue;
      other.path = name;
      this.loaded.set(name, other);
      if (other instanceof AudioClip) this.host.audioOutput?.prepare(other);
    }
    return this.loaded.get(path) ?? asset;
  }

  private freeSoon(): void {
    this.freeing?.cancel();
    // A load under way counts on what it has found loaded.
    this.freeing = this.host.clock.after(FREEING_DELAY, () => (this.loading.size > 0 ? this.freeSoon() : this.free()));
  }

  /** Forgets the sheets that nothing needs. A sprite that still shows one keeps its image, so it never goes blank. */
  private free(): void {
    const inUse = [...this.loaded.values()].filter(({ isInUse }) => isInUse).map(({ path }) => path);
    const needed = this.withDependencies([...this.wanted, ...inUse]);
    const unneeded = [...this.sheets].filter((sheet) => ![...sheet.keys()].some((path) => needed.has(path)));
    if (unneeded.length === 0) return;
    for (const sheet of unneeded) {
      this.sheets.delete(sheet);
      for (const path of sheet.keys()) this.loaded.delete(path);
      const textures = [...sheet.values()].map((asset) => (asset instanceof SpriteFrame ? asset.texture : asset));
      for (const texture of new Set(textures)) if (texture instanceof Texture) Texture.events.emit('freed', texture);
    }
    for (const path of this.loaded.keys()) {
      if (![...this.withDependencies([path])].every((other) => this.loaded.has(other))) this.incomplete.add(path);
    }
  }

  private withDependencies(paths: readonly string[]): Set<string> {
    const all = new Set(paths);
    for (const path of all) for (const other of this.loaded.get(path)?.dependencies ?? []) all.add(other);
    return all;
  }
}
