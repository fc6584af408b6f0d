import type { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Frees a view and destroys its node. */
export function discard(view: ViewLogic | undefined): void {
  view?.free();
  view?.viewData.destroy();
}
