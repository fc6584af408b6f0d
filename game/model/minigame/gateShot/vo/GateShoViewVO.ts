/*
 * The looks of the goalkeeper, the striker and the ball in a gate shot.
 */
import type { Ball3DVO } from '#game/model/stadium/vo/Ball3DVO';
import type { Player3DVO } from '#game/model/stadium/vo/Player3DVO';

export interface GateShoViewVO {
  goalkeeper: Player3DVO;
  striker: Player3DVO;
  ball: Ball3DVO;
}
