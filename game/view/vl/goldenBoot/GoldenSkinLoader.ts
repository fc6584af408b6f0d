import type { Node } from '#engine/core/Node';
import { GoldenSkinUtils } from '#game/model/goldenBoot/GoldenSkinUtils';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { ResourceLoader } from '../../ResourceLoader';

/** Shows the season's picture of a golden skin if it has been downloaded, and the bundle's own if not. */
export class GoldenSkinLoader extends ResourceLoader {
  /** Item and view type may be left open until the first load. */
  constructor(
    private _skinType = '',
    private _targetType = '',
    ...nodes: readonly (Node | undefined)[]
  ) {
    super(...nodes);
  }

  override get defaultResource(): string {
    return GoldenSkinUtils.createDefaultUrl(this._skinType, this._targetType);
  }

  setSkinType(item: string): void {
    this._skinType = item;
  }

  /** Without a skin the picture stays as it is. */
  loadSkin(skin: GoldenSkinVO | null | undefined, viewType = this._targetType): void {
    this._targetType = viewType;
    if (!skin) return;
    const url = GoldenSkinUtils.findLoadedUrl(this._skinType, skin.season, viewType, skin.version);
    if (url) this.loadResource(url, true);
    else this.loadDefault();
  }

  /** Without a skin, the bundle's plain picture. */
  loadSkinOr(plainPath: string, skin: GoldenSkinVO | null | undefined, viewType?: string): void {
    if (skin) this.loadSkin(skin, viewType);
    else this.loadResource(plainPath);
  }
}
