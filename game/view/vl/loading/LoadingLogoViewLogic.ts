/*
 * Shows the logo while the scene is on its progress, login or locked state, and hides it for other
 * types and for null.
 */
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

const { PROGRESS, LOGIN, LOCKED } = LoadingSceneScreenType;

export class LoadingLogoViewLogic extends ViewLogic {
  setActiveState(type: LoadingSceneScreenType | null): void {
    this.viewData.active = type === PROGRESS || type === LOGIN || type === LOCKED;
  }
}
