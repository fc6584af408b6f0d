/*
 * Adds to a product config the pass type by which StoreProxy finds it.
 */
import type { GamePassProductType } from '#game/constants/store/GamePassProductType';
import type { AbstractProductConfigVO } from './AbstractProductConfigVO';

export interface GamePassProductConfigVO extends AbstractProductConfigVO {
  passType: GamePassProductType;
}
