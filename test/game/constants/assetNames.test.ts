/*
 * Pins the asset paths built for two optional parts: a goods type, here 2, that counts only when
 * the first argument is false, and a pass stage where 0 is a real stage and a missing one falls
 * back.
 */
import { expect, it } from 'vitest';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';

it('puts the goods type into a golden boot icon only for a goods reward', () => {
  expect(AssetsNames.getGoldenBootRewardIcon(false, 1, 2)).toBe('textures/goldenBootReward/FreeReward_1_2');
  expect(AssetsNames.getGoldenBootRewardIcon(true, 3, 2)).toBe('textures/goldenBootReward/PremiumReward_3');
});

it('tells pass stage 0 from no stage', () => {
  expect(AudioAssetsNames.getPassStadiumLoopByStage(0)).toBe('audio/pass/PassStage_0');
  expect(AudioAssetsNames.getPassStadiumLoopByStage()).toBe('audio/MinigameStadiumLoop');
});
