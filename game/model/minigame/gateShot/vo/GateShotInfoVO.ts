/*
 * A gate shot is described by its opponent alone, without further fields.
 */
import type { AbstractMinigameInfoVO } from '#game/model/minigame/vo/AbstractMinigameInfoVO';

export type GateShotInfoVO = AbstractMinigameInfoVO;
