/*
 * Gives the shared minigame info another name without adding fields.
 */
import type { AbstractMinigameInfoVO } from './AbstractMinigameInfoVO';

export type GateShotInfoVO = AbstractMinigameInfoVO;
