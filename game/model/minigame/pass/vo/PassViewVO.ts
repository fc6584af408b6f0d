/*
 * The players that the pass game's view is given to show.
 */
import type { PassPlayerVO } from './PassPlayerVO';

export interface PassViewVO {
  players: readonly PassPlayerVO[];
}
