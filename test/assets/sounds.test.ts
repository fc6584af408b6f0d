/*
 * Renders the game's sounds to samples and measures them, with no need to play anything. The paths
 * come from the string values of the sound table and from its functions, called with the arguments
 * listed here.
 */
import { expect, it, vi } from 'vitest';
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

function samplesOf(clip: AudioClip): Float32Array {
  // Rendering is done in steps by a generator. The samples are its return value, so it has to be
  // run to its end.
  const work = clip.render();
  for (let step = work.next(); ; step = work.next()) if (step.done) return step.value;
}

it.each(paths)('%s can be heard and does not clip', async (path) => {
  bootEngine();
  const samples = samplesOf(await engine.assets.fetch(path, AudioClip));
  // The root of the mean square: silence gives 0, and an even wave between 0.5 and -0.5 that jumps
  // from one to the other gives 0.5.
  const loudness = Math.sqrt(samples.reduce((sum, value) => sum + value * value, 0) / samples.length);
  expect(loudness).toBeGreaterThan(0.015);
  expect(samples.every((value) => Math.abs(value) <= 1)).toBe(true);
});

it('a sound is made ready as soon as it is loaded', async () => {
  const prepare = vi.fn();
  Object.assign(bootEngine(), { audioOutput: { prepare } });
  const clip = await engine.assets.fetch(Sounds.STADIUM_LOOP, AudioClip);
  // Exactly one call, with the clip as its single argument.
  expect(prepare.mock.calls).toEqual([[clip]]);
});
