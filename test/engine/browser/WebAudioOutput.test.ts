/*
 * Measures how `WebAudioOutput` spreads the making of sounds over timers. Each step of a sound's
 * generator raises `worked`, which also stands in for `performance.now`, so one step looks like
 * one millisecond of work to the output.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AudioClip } from '#engine/audio/AudioClip';
import { WebAudioOutput } from '#engine/browser/WebAudioOutput';

const STEPS = 100;

class AnyAudioNode {
  destination = {};
  connect = (node: unknown) => node;
  start(): void {}
}

/** In milliseconds: what the making of sounds has taken so far. */
let worked = 0;

const createSound = () =>
  new AudioClip(1, function* () {
    for (let step = 0; step < STEPS; step++, worked++) yield;
    return new Float32Array(1);
  });

beforeEach(() => {
  worked = 0;
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  vi.spyOn(performance, 'now').mockImplementation(() => worked);
  for (const name of ['window', 'document']) vi.stubGlobal(name, { addEventListener: () => {} });
  for (const name of ['AudioContext', 'AudioBufferSourceNode', 'GainNode', 'DynamicsCompressorNode'])
    vi.stubGlobal(name, AnyAudioNode);
  vi.stubGlobal(
    'AudioBuffer',
    class {
      getChannelData = () => new Float32Array(1);
    },
  );
});

test('loaded sounds are made little by little, each once', () => {
  const output = new WebAudioOutput();
  const sounds = [createSound(), createSound()];
  for (const sound of sounds) output.prepare(sound);
  expect(worked).toBe(0);
  // A timer may queue the next one, so the loop runs until none is left, and each may do at most 7
  // of the 200 steps.
  while (vi.getTimerCount() > 0) {
    const before = worked;
    vi.advanceTimersToNextTimer();
    expect(worked - before).toBeLessThan(8);
  }
  for (const sound of sounds) output.start(sound, true, 1);
  // The total is still 200 after both starts, so neither sound was made twice.
  expect(worked).toBe(sounds.length * STEPS);
});

test('a sound that plays before it is made is finished at once', () => {
  const output = new WebAudioOutput();
  const sound = createSound();
  output.prepare(sound);
  vi.advanceTimersToNextTimer();
  output.start(sound, true, 1);
  expect(worked).toBe(STEPS);
  // Timers left from the preparation must not make the finished sound again.
  vi.runAllTimers();
  expect(worked).toBe(STEPS);
});
