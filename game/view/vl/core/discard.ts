import type { NodePool } from '#game/utils/NodePool';
import type { ViewLogic } from './ViewLogic';

/** Frees a view and destroys its node. */
export function discard(view: ViewLogic | undefined): void {
  view?.free();
  view?.viewData.destroy();
}

/** Frees a view and keeps its node for the next one from the pool. */
export function recycle(view: ViewLogic, pool: NodePool): void {
  view.free();
  pool.put(view.viewData);
}
