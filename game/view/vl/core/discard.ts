import type { ViewLogic } from './ViewLogic';

/** Frees a view and destroys its node. */
export function discard(view: ViewLogic | undefined): void {
  view?.free();
  view?.viewData.destroy();
}
