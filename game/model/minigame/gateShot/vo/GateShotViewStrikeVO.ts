/*
 * One strike to play: where the ball and goalkeeper go, and the result.
 */
import type { GateShotTarget } from '#game/constants/minigame/gateShot/GateShotTarget';

export interface GateShotViewStrikeVO {
  ballTarget: GateShotTarget;
  goalkeeperTarget: GateShotTarget;
  success: boolean;
}
