import { expect, it } from 'vitest';
import { AudioClip } from '#engine/audio/AudioClip';
import { engine } from '#engine/core/Engine';
import { AudioAssetsNames as Sounds } from '#game/constants/assets/AudioAssetsNames';
import { bootEngine } from '#test/support/engine';

const paths = [
  ...Object.values(Sounds).filter((value) => typeof value === 'string'),
  ...[1, 2].map(Sounds.getPlayerKickSound),
  ...[...'CEGKLOPSV'].map(Sounds.getSlotCombinationSound),
  ...[0, 1, 2].map(Sounds.getPassStadiumLoopByStage),
];

it.each(paths)('%s can be heard and does not clip', async (path) => {
  bootEngine();
  const samples = (await engine.assets.fetch(path, AudioClip)).render();
  const loudness = Math.sqrt(samples.reduce((sum, value) => sum + value * value, 0) / samples.length);
  expect(loudness).toBeGreaterThan(0.015);
  expect(samples.every((value) => Math.abs(value) <= 1)).toBe(true);
});
