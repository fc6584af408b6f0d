import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';

/** Several claims can be in the air at once, and each waits for the landing of its own icons. */
export const rewardScenarioName = ({ milestone, isPremium }: GoldenBootRewardIdentifierVO): string =>
  `${ScenarioNames.GOLDEN_BOOT_REWARD_SCENARIO}/${milestone}/${isPremium ? 'premium' : 'free'}`;
