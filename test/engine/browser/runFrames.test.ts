/*
 * Feeds `runFrames` timestamps by hand and counts the frames it passes on, which level off at 60 a
 * second.
 */
import { expect, test, vi } from 'vitest';
import { runFrames } from '#engine/browser/runFrames';

test.each([
  [30, 300],
  [60, 600],
  [90, 600],
  [120, 600],
  [144, 600],
])('a screen of %i Hz gets %i frames in ten seconds, also after a pause', (hertz, expected) => {
  let next: FrameRequestCallback = () => {};
  vi.stubGlobal('requestAnimationFrame', (callback: FrameRequestCallback) => {
    next = callback;
  });
  const frame = vi.fn();
  runFrames(frame);
  next(0);
  frame.mockClear();
  // Starts a minute after the first callback, and shifts the timestamps by -1, 0 or 1 ms in turn.
  for (let beat = 0; beat < hertz * 10; beat++) next(60_000 + (beat * 1000) / hertz + (beat % 3) - 1);
  expect(Math.abs(frame.mock.calls.length - expected)).toBeLessThanOrEqual(1);
});
