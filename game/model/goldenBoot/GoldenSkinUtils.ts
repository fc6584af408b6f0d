import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { I18n } from '#game/utils/I18n';

/** What tells the pictures of golden skins apart. */
type PictureKey = [item: string, season: string, viewType: string, version: string];

export class GoldenSkinUtils {
  /** The addresses of a picture: in the player's language, then without one. */
  static createUrls(...[item, season, viewType, version]: PictureKey): string[] {
    const stem = `${NetworkConfig.images}/${item}_${season}_${viewType}${version}`;
    return [`${stem}_${I18n.getLanguage()}.png`, `${stem}.png`];
  }

  static findLoadedUrl(...key: PictureKey): string | undefined {
    return BundleAssetsLoader.findLoadedRemoteAsset(GoldenSkinUtils.createUrls(...key));
  }

  /** The bundle's own picture. */
  static createDefaultUrl(item: string, viewType: string): string {
    return `textures/goldenSkins/${item}_default_${viewType}`;
  }
}
