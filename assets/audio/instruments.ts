import { at, band, gain, line, mix, noise, note, type Signal, struck, tone, wobble } from './synth';

export const bell = (pitch: number, seconds = 0.5): Signal =>
  mix(struck(tone(note(pitch), [1, 0.3]), seconds), struck(gain(tone(note(pitch) * 4.1), 0.2), seconds / 4));

export function horn(pitch: number, seconds: number): Signal {
  const brass = (detune: number) => tone(wobble(note(pitch) * detune, 1.5, 5.5), [1, 0.7, 0.5, 0.3, 0.2, 0.1]);
  const breath = line([0, 0], [0.02, 1], [seconds * 0.7, 0.7], [seconds, 0]);
  return at(0, gain(mix(brass(0.5), gain(brass(0.503), 0.5)), breath), seconds);
}

/** A trombone behind its plunger: it says "wah", and slides from one pitch to the other. */
export function mutedHorn(from: number, to: number, seconds: number): Signal {
  const slide = line([seconds * 0.3, note(from) / 2], [seconds, note(to) / 2]);
  const shaken = wobble(1, 0.012, 6);
  const brass = tone((time) => slide(time) * shaken(time), [1, 0.8, 0.7, 0.6, 0.5, 0.35, 0.25]);
  const plunger = line([0, 350], [seconds * 0.35, 1400], [seconds, 400]);
  return at(0, gain(band(brass, plunger, 1.6), line([0, 0], [0.04, 1], [seconds * 0.7, 0.8], [seconds, 0])), seconds);
}

/** One note after the other, so many seconds apart. */
export const run = (pitches: number[], step: number, play: (pitch: number) => Signal = bell): Signal =>
  mix(...pitches.map((pitch, index) => at(index * step, play(pitch))));

/** A boot on the ball: the body of the ball, and the slap of leather that small loudspeakers can play. */
export const kick = (pitch = 170): Signal =>
  mix(
    struck(tone(line([0, pitch * 1.8], [0.03, pitch], [0.2, pitch / 2]), [1, 0.3]), 0.2),
    struck(gain(band(noise(pitch), pitch * 7, 1.2), 2.5), 0.06),
  );

export const whoosh = (seconds: number, from: number, to: number): Signal =>
  gain(band(noise(7), line([0, from], [seconds, to]), 2), line([0, 0], [seconds * 0.45, 2], [seconds, 0]));

/** A referee's whistle: two close pipes, and the pea that makes them trill. */
export function whistle(seconds: number): Signal {
  const pipes = mix(tone(wobble(2650, 90, 34)), gain(tone(wobble(2880, 110, 34)), 0.6), band(noise(3), 2800, 3));
  return gain(gain(pipes, wobble(0.75, 0.25, 34)), line([0, 0], [0.02, 1], [seconds - 0.05, 0.9], [seconds, 0]));
}

/** Thousands of voices on one vowel, given by its two formants, each band swelling at its own pace. */
const voices = (first: number | Signal, second: number | Signal): Signal =>
  mix(
    gain(band(noise(11), first, 3), wobble(1.6, 0.3, 0.5)),
    gain(band(noise(12), second, 4), wobble(0.9, 0.2, 0.75)),
    gain(band(noise(13), 260, 2), wobble(0.9, 0.15, 0.25)),
    gain(band(noise(14), 2600, 3), 0.15),
  );

/** The stands clapping together on the given beats of every two seconds. */
function claps(beats: number[]): Signal {
  const hands = band(noise(21), 1500, 1.5);
  const burst = (since: number) => (since < 0 ? 0 : Math.min(since / 0.02, 1) * Math.exp(-since * 22));
  return gain(hands, (time) => beats.reduce((sum, beat) => sum + burst((time % 2) - beat), 0));
}

/** A stadium between 0, murmuring, and 1, on its feet. */
export const stadium = (excitement: number): Signal =>
  mix(
    voices(wobble(480 + 260 * excitement, 40, 0.25), 1050 + 300 * excitement),
    gain(claps(excitement < 0.6 ? [0.25, 0.75, 1.25] : [0.25, 0.75, 1.25, 1.5, 1.75]), 0.2 + 0.6 * excitement),
  );

export const cheer = (seconds: number): Signal =>
  gain(
    voices(line([0, 520], [0.35, 860], [seconds, 700]), line([0, 1100], [0.35, 1500], [seconds, 1250])),
    line([0, 0], [0.25, 1], [seconds * 0.55, 0.85], [seconds, 0]),
  );

export const groan = (seconds: number): Signal =>
  gain(
    voices(line([0, 620], [seconds, 280]), line([0, 1050], [seconds, 620])),
    line([0, 0], [0.2, 1], [seconds * 0.4, 0.7], [seconds, 0]),
  );
