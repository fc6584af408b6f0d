/*
 * Tries the addresses in turn, not side by side: each failure calls `loadFirstOf` with the rest,
 * until a picture arrives or the list is empty.
 */
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { ModelAction } from '../actions/ModelAction';
import { BundleAssetsLoader } from './BundleAssetsLoader';

/** Has a picture ready before its window opens: the first address that answers, else the bundle's default. */
export class LoadRemoteAssetAction extends ModelAction {
  constructor(
    private readonly _remoteUrl: string | readonly string[],
    private readonly _defaultUrl?: string,
  ) {
    super();
  }

  override execute(): void {
    this.loadFirstOf([this._remoteUrl].flat());
  }

  private loadFirstOf([url, ...others]: readonly string[]): void {
    const done = () => this.makeCompleteCallback();
    if (url !== undefined) {
      // Without a default path here, a failure answers with no picture, which moves on to the next
      // address.
      BundleAssetsLoader.loadRemote(url, undefined, (picture) => (picture ? done() : this.loadFirstOf(others)), 0);
    } else if (this._defaultUrl) {
      // Completes even if this load fails. Unlike a remote picture, a loaded default gains a
      // reference.
      BundleAssetsLoader.loadAsset(this._defaultUrl, done, SpriteFrame);
    } else {
      done();
    }
  }
}
