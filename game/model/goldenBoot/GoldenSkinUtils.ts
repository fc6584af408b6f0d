/*
 * Builds the addresses of golden skin pictures and finds one that is already loaded. The search
 * uses the same address builder that callers do, so both name a picture alike.
 */
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { pictureAddresses } from '#game/model/assets/pictureAddresses';

/** What tells the pictures of golden skins apart. */
type PictureKey = [item: string, season: string, viewType: string, version: string];

export class GoldenSkinUtils {
  static createUrls(...[item, season, viewType, version]: PictureKey): string[] {
    // No separator stands before the version: `a`, `b`, `c` and `2` give `a_b_c2`.
    return pictureAddresses(`${item}_${season}_${viewType}${version}`);
  }

  static findLoadedUrl(...key: PictureKey): string | undefined {
    return BundleAssetsLoader.findLoadedRemoteAsset(GoldenSkinUtils.createUrls(...key));
  }

  /** The bundle's own picture. */
  static createDefaultUrl(item: string, viewType: string): string {
    return `textures/goldenSkins/${item}_default_${viewType}`;
  }
}
