import type { AbstractLevelUpAvailableActionInfoVO } from '#game/model/level/vo/AbstractLevelUpAvailableActionInfoVO';
import type { GoldenBootRewardVO } from './GoldenBootRewardVO';

export interface ClaimGoldenBootRewardResponseVO extends AbstractLevelUpAvailableActionInfoVO {
  /** Missing when the balance is to be left alone. */
  stamina?: number | null;
  reward: GoldenBootRewardVO | null;
}
