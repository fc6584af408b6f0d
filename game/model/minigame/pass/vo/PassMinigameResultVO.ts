import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type { GateShotInfoVO } from '#game/model/minigame/gateShot/vo/GateShotInfoVO';
import type { PassMinigameInfoVO } from './PassMinigameInfoVO';
import type { PassMinigameOptionVO } from './PassMinigameOptionVO';

export interface PassMinigameResultVO extends PassMinigameInfoVO {
  fail: boolean;
  finished: boolean;
  /** Set when the pass goes on into a gate shot. */
  gateShot: GateShotInfoVO | null;
  levelUpInfo: LevelUpResponseVO | null;
  /** Index of the picked option, the only one that pays. */
  targetId: number;
  /** By target; there may be gaps. */
  options: (PassMinigameOptionVO | undefined)[];
}
