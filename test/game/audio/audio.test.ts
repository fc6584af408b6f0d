/*
 * Checks how loud the game's sounds play and when they end. Stored settings go into a memory store
 * before the game is assembled; the tests then start loops or sound steps, move the clock by hand,
 * and read the volumes of what the engine still has playing. A sound that has stopped drops out of
 * that list, so its length matters as much as its numbers.
 */
import { describe, expect, it, vi } from 'vitest';
import { AudioClip } from '#engine/audio/AudioClip';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { AudioProxy } from '#game/model/audio/AudioProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import { AudioUtils } from '#game/utils/AudioUtils';
import { AudioViewAction } from '#game/view/vl/actions/AudioViewAction';
import { advance } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

const DEFAULT_RECORD = '{"effectsVolume":0.65,"musicVolume":0.65}';

const load = (name: string) => engine.assets.fetch(`audio/${name}`, AudioClip);
/**
 * Four decimals take away floating-point noise, so that products can be compared with plain
 * literals.
 */
const volumes = () => engine.audio.playing.map(({ volume }) => Number(volume.toFixed(4)));
const mute = (muted: boolean) => Object.assign(facade.retrieveProxy(AudioProxy), { isEffectMuted: muted });

it.each([
  [undefined, 0.65, DEFAULT_RECORD],
  ['not JSON', 0.65, DEFAULT_RECORD],
  ['{"effectsVolume":1,"musicVolume":0.3}', 0.65, undefined],
  ['{"effectsVolume":-2}', 0, undefined],
  ['{"effectsVolume":0.2}', 0.2, undefined],
  ['{"effectsVolume":"loud"}', 0.65, undefined],
])('stored settings %s give the master volume %d', (stored, volume, rewritten) => {
  const storage = new MemoryStore(stored ? { settingsAudio: stored } : {});
  assembleGame({ platform: { storage } });
  // Rows without a rewritten text expect the store untouched: -2 plays as 0, yet stays stored as
  // -2.
  expect([AudioUtils.masterVolume, storage.getItem('settingsAudio')]).toEqual([volume, rewritten ?? stored]);
});

it('plays each clip at its factor, and follows the stored switch', async () => {
  const { platform } = assembleGame();
  for (const name of ['StadiumLoop', 'duel/Tick', 'slot/Slot_G', 'CardFlip']) AudioUtils.playLoop(await load(name));
  mute(true);
  expect(volumes()).toEqual([0, 0, 0, 0]);
  expect(platform.storage.getItem('settingsAudio')).toBe('{"effectsVolume":0,"musicVolume":0.65}');
  mute(false);
  // Each volume is the master 0.65 times the clip's factor: 0.3, 0.5, 2 and 1 in the order of
  // loading. A factor may lift a clip above 1.
  expect(volumes()).toEqual([0.195, 0.325, 1.3, 0.65]);
});

describe('a loop fading in and one fading out', () => {
  async function fadeHalfWay(): Promise<void> {
    assembleGame();
    const clip = await load('StadiumLoop');
    AudioUtils.fadeIn(AudioUtils.playLoop(clip), 2000);
    AudioUtils.fadeOut(AudioUtils.playLoop(clip), 2000);
    advance(1000);
  }

  it('cross, and the second stops', async () => {
    await fadeHalfWay();
    // After 1000 of 2000 ms both loops stand at half of 0.195.
    expect(volumes()).toEqual([0.0975, 0.0975]);
    advance(1100);
    expect(volumes()).toEqual([0.195]);
  });

  it('stay silent once muted, and the first comes back', async () => {
    await fadeHalfWay();
    mute(true);
    advance(2000);
    // One entry, not two: the loop that fades out still ends while muted, and the other stays in
    // the list at 0.
    expect(volumes()).toEqual([0]);
    mute(false);
    expect(volumes()).toEqual([0.195]);
  });

  it('both stop when the game is left', async () => {
    await fadeHalfWay();
    AudioUtils.resetTweenables();
    expect(volumes()).toEqual([]);
  });
});

it('completes a sound step at once and reports the end of its sound later', async () => {
  assembleGame();
  const [completed, finished] = [vi.fn(), vi.fn()];
  new AudioViewAction('audio/ui/LevelUp', false, finished).play(completed);
  const clip = await load('ui/LevelUp');
  new AudioViewAction(clip.path, false, finished).play(completed);
  // Both steps have completed, though no time has passed and no sound has ended.
  expect([completed.mock.calls.length, finished.mock.calls.length]).toEqual([2, 0]);
  advance(clip.duration * 1000);
  expect([finished.mock.calls.length, volumes()]).toEqual([1, []]);
});
