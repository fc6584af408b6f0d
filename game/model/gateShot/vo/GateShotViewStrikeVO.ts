/*
 * Where one strike's ball and goalkeeper go, and whether it succeeded.
 */
import type { GateShotTarget } from '#game/constants/minigame/GateShotTarget';

export interface GateShotViewStrikeVO {
  ballTarget: GateShotTarget;
  goalkeeperTarget: GateShotTarget;
  success: boolean;
}
