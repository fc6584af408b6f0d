/*
 * Loads whole sheets by the path of anything in them. The manifest is turned round into a map from
 * path to sheet, callers that ask for one sheet at the same time share a read, and its pages are
 * fetched side by side, with a time limit and retries, before frames are made from them.
 */
import type { Host } from '../core/Host';
import type { Size } from '../math/geometry';
import type { ArtManifest, ArtPage } from './ArtManifest';
import type { Asset } from './Asset';
import type { AssetSource } from './AssetSource';
import { assetName } from './assetName';
import { SpriteAtlas } from './SpriteAtlas';
import { SpriteFrame } from './SpriteFrame';
import { Texture } from './Texture';

type Assets = ReadonlyMap<string, Asset>;

const RETRY_DELAYS = [500, 1500, 3000];
/** For each try. On a slow line the next one joins the download that is still under way. */
const TIME_OUT = 20_000;

/** The atlases, pictures and textures of the art build. Any one picture brings its whole atlas. */
export class PictureSource implements AssetSource {
  private readonly sheetByPath = new Map<string, string>();
  /**
   * By sheet, and only while under way: a read that ends or fails leaves, so the next load starts
   * afresh.
   */
  private readonly loading = new Map<string, Promise<Assets>>();

  constructor(
    private readonly manifest: ArtManifest,
    private readonly baseUrl: string,
  ) {
    for (const [sheet, { pages }] of Object.entries(manifest.sheets)) {
      for (const path of [sheet, ...pages.flatMap(({ frames }) => Object.keys(frames))])
        this.sheetByPath.set(path, sheet);
    }
  }

  has(path: string): boolean {
    return this.sheetByPath.has(path);
  }

  load(path: string, host: Host): Promise<Assets> {
    const sheet = this.sheetByPath.get(path) ?? path;
    const loading = this.loading.get(sheet) ?? this.read(sheet, host).finally(() => this.loading.delete(sheet));
    this.loading.set(sheet, loading);
    return loading;
  }

  private async read(sheet: string, host: Host): Promise<Assets> {
    const { kind, pages } = this.manifest.sheets[sheet];
    const textures = await Promise.all(pages.map((page) => this.readPage(page, host)));
    if (kind === 'texture') return new Map([[sheet, textures[0]]]);

    // Promise.all keeps the order of the pages, so the index of a page also finds its texture.
    const frames = pages.flatMap((page, index) =>
      Object.entries(page.frames).map(([path, layout]) => [path, new SpriteFrame(textures[index], layout)] as const),
    );
    const assets = new Map<string, Asset>(frames);
    if (kind === 'atlas') {
      // The atlas knows a frame by its last segment: "a/b" becomes "b". Of two that end alike, the
      // later one stays.
      const byName = frames.map(([path, frame]) => [assetName(path), frame] as const);
      assets.set(sheet, new SpriteAtlas(new Map(byName)));
    }
    return assets;
  }

  private async readPage({ file, width, height }: ArtPage, host: Host): Promise<Texture> {
    return new Texture(await loadPatiently(this.baseUrl + file, host), width, height);
  }
}

/**
 * Makes up to four tries, and the error of the last goes to the caller. If all time out, that
 * takes 4 × 20,000 + 5,000 = 85,000 ms.
 */
async function loadPatiently(url: string, host: Host): Promise<Size> {
  for (const delay of RETRY_DELAYS) {
    try {
      return await loadInTime(url, host);
    } catch {
      await new Promise<void>((resolve) => host.clock.after(delay, resolve));
    }
  }
  return loadInTime(url, host);
}

/**
 * The first outcome counts: a rejection by the timer stands even if the picture arrives
 * afterwards.
 */
function loadInTime(url: string, host: Host): Promise<Size> {
  return new Promise((resolve, reject) => {
    const timer = host.clock.after(TIME_OUT, () => reject(new Error(`The picture ${url} did not arrive in time`)));
    host
      .loadImage(url)
      .then(resolve, reject)
      .finally(() => timer.cancel());
  });
}
