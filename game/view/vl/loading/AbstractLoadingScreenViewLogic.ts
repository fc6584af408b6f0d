import type { Node } from '#engine/core/Node';
import type { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Base of the loading scene's screens, of which at most one shows at a time. */
export abstract class AbstractLoadingScreenViewLogic extends ViewLogic {
  abstract readonly type: LoadingSceneScreenType;

  get isActive(): boolean {
    return this.viewData.active;
  }

  setActiveState(type: LoadingSceneScreenType | null): void {
    this.viewData.active = type === this.type;
  }

  protected getButtonAnimationComponent(node: Node): ButtonAnimatedComponent {
    return node.requireComponent(ButtonAnimatedComponent);
  }
}
