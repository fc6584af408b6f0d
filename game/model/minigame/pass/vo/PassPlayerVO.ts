/*
 * A 3D player with an id fixed at creation, for the pass game.
 */
import type { Player3DVO } from '#game/model/stadium/vo/Player3DVO';

export interface PassPlayerVO extends Player3DVO {
  readonly id: number;
}
