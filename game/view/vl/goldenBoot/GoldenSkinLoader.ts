import type { Node } from '#engine/core/Node';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { I18n } from '#game/utils/I18n';
import { ResourceLoader } from '../../ResourceLoader';

/** What tells the pictures of golden skins apart. */
type PictureKey = [item: string, season: string, viewType: string, version: string];

const remoteStem = (...[item, season, viewType, version]: PictureKey): string =>
  `${NetworkConfig.images}/${item}_${season}_${viewType}${version}`;

/** Shows the season's picture of a golden skin if it has been downloaded, and the bundle's own if not. */
export class GoldenSkinLoader extends ResourceLoader {
  static readonly DEFAULT_URL = 'textures/goldenSkins';

  /** Item and view type may be left open until the first load. */
  constructor(
    private _skinType = '',
    private _targetType = '',
    ...nodes: readonly (Node | undefined)[]
  ) {
    super(...nodes);
  }

  static createRemoteUrl(...key: PictureKey): string {
    return `${remoteStem(...key)}${BundleAssetsLoader.TYPE_POSTFIX}`;
  }

  static createLocalizedRemoteUrl(...key: PictureKey): string {
    return `${remoteStem(...key)}_${I18n.getLanguage()}${BundleAssetsLoader.TYPE_POSTFIX}`;
  }

  /** In the order in which they are tried. */
  static createRemoteUrls(...key: PictureKey): string[] {
    return [GoldenSkinLoader.createLocalizedRemoteUrl(...key), GoldenSkinLoader.createRemoteUrl(...key)];
  }

  static createLoadedRemoteUrl(...key: PictureKey): string | undefined {
    return BundleAssetsLoader.findLoadedRemoteAsset(GoldenSkinLoader.createRemoteUrls(...key));
  }

  static createDefaultUrl(item: string, viewType: string): string {
    return `${GoldenSkinLoader.DEFAULT_URL}/${item}_default_${viewType}`;
  }

  override get defaultResource(): string {
    return GoldenSkinLoader.createDefaultUrl(this._skinType, this._targetType);
  }

  setSkinType(item: string): void {
    this._skinType = item;
  }

  /** Without a skin the picture stays as it is. */
  loadSkin(skin: GoldenSkinVO | null | undefined, viewType = this._targetType): void {
    this._targetType = viewType;
    if (!skin) return;
    const url = GoldenSkinLoader.createLoadedRemoteUrl(this._skinType, skin.season, viewType, skin.version);
    if (url) this.loadResource(url, true);
    else this.loadDefault();
  }

  /** Without a skin, the bundle's plain picture. */
  loadSkinOr(plainPath: string, skin: GoldenSkinVO | null | undefined, viewType?: string): void {
    if (skin) this.loadSkin(skin, viewType);
    else this.loadResource(plainPath);
  }
}
