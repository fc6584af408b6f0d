/*
 * Chooses the picture of a skin that its nodes show. `loadSkin` builds two addresses from item,
 * season, view type and version, asks which of them is already loaded and hands that one to the
 * inherited `loadResource`. If neither is, it falls back to a bundle path made from item and view
 * type alone. Both of these are kept as fields because `defaultResource` is worked out from them
 * at each read.
 */
import type { Node } from '#engine/core/Node';
import type { CompoundItem } from '#game/constants/goldenBoot/CompoundItem';
import type { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { I18n } from '#game/utils/I18n';
import { ResourceLoader } from './ResourceLoader';

type Skin = GoldenSkinItem | CompoundItem;

/** Draws a golden skin: the season's own picture if it has been preloaded, else the bundle's default. */
export class GoldenSkinLoader extends ResourceLoader {
  static readonly DEFAULT_URL = 'textures/goldenSkins';

  constructor(
    private _skinType: Skin | null | undefined,
    private _targetType: string | undefined,
    ...nodes: readonly (Node | undefined)[]
  ) {
    super(...nodes);
  }

  /**
   * The version follows the view type without a separator: 'ball', 's1', 'big' and '_2' give
   * 'ball_s1_big_2.png'.
   */
  static createRemoteUrl(item: string, season: string, viewType: string, version: string): string {
    return `${NetworkConfig.images}/${item}_${season}_${viewType}${version}.png`;
  }

  /**
   * The language is joined to the version, so '_2' in 'en' ends in '_2_en.png'.
   */
  static createLocalizedRemoteUrl(item: string, season: string, viewType: string, version: string): string {
    return GoldenSkinLoader.createRemoteUrl(item, season, viewType, `${version}_${I18n.getLanguage()}`);
  }

  /** In the order in which they are tried. */
  static createRemoteUrls(item: string, season: string, viewType: string, version: string): string[] {
    return [
      GoldenSkinLoader.createLocalizedRemoteUrl(item, season, viewType, version),
      GoldenSkinLoader.createRemoteUrl(item, season, viewType, version),
    ];
  }

  static createLoadedRemoteUrl(item: string, season: string, viewType: string, version: string): string | undefined {
    return BundleAssetsLoader.findLoadedRemoteAsset(GoldenSkinLoader.createRemoteUrls(item, season, viewType, version));
  }

  static createDefaultUrl(item: string, viewType: string): string {
    return `${GoldenSkinLoader.DEFAULT_URL}/${item}_default_${viewType}`;
  }

  /**
   * Undefined until both parts are known; `loadDefault` then clears the targets.
   */
  override get defaultResource(): string | undefined {
    const { _skinType: item, _targetType: viewType } = this;
    return item && viewType ? GoldenSkinLoader.createDefaultUrl(item, viewType) : undefined;
  }

  setSkinType(item: Skin | null | undefined): void {
    this._skinType = item;
  }

  /** Without a skin the picture stays: the view draws its standard one itself. */
  loadSkin(meta: GoldenSkinVO | null | undefined, viewType = this._targetType): void {
    // Stored before the early return, so a later call without a view type uses this one even if no
    // skin came with it.
    this._targetType = viewType;
    if (!meta || !viewType || !this._skinType) return;
    const url = GoldenSkinLoader.createLoadedRemoteUrl(this._skinType, meta.season, viewType, meta.version);
    if (url) this.loadResource(url, true);
    else this.loadDefault();
  }
}
