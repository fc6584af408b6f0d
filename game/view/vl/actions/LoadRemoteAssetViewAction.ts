import { LoadRemoteAssetAction } from '#game/model/assets/LoadRemoteAssetAction';
import { ViewAction } from './ViewAction';

/** Has a picture ready: the first address that answers, else the bundle's default. It always completes. */
export class LoadRemoteAssetViewAction extends ViewAction {
  constructor(
    private readonly remote: string | readonly string[],
    private readonly defaultPath?: string,
  ) {
    super();
  }

  protected override startAnimation(): void {
    const load = new LoadRemoteAssetAction(this.remote, this.defaultPath);
    load.setCallback(() => this.onAnimationComplete());
    load.run();
  }
}
