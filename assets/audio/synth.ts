import { AudioClip } from '#engine/audio/AudioClip';

const RATE = AudioClip.SAMPLE_RATE;
/** A phone makes so many in about a millisecond. */
const SAMPLES_AT_ONCE = 512;

/** A value over time in seconds. One that oscillates or filters keeps state: it is asked once a sample, in order. */
export type Signal = (time: number) => number;
type Control = number | Signal;

const read = (control: Control, time: number): number => (typeof control === 'number' ? control : control(time));

/** A sine with overtones: `partials` are the strengths of the first, second, third... harmonic. */
export function tone(frequency: Control, partials: readonly number[] = [1]): Signal {
  let phase = 0;
  return (time) => {
    phase += (2 * Math.PI * read(frequency, time)) / RATE;
    let sum = 0;
    for (let index = 0; index < partials.length; index++) sum += partials[index] * Math.sin(phase * (index + 1));
    return sum;
  };
}

/** Seeded, so that a sound is the same on every device. */
export function noise(seed = 1): Signal {
  let state = Math.imul(seed, 0x9e3779b1);
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return state / 2 ** 31;
  };
}

/** Keeps what lies around the frequency (up to some 5000 Hz); the higher the sharpness, the more it sings. */
export function band(input: Signal, frequency: Control, sharpness = 1): Signal {
  let low = 0;
  let middle = 0;
  return (time) => {
    const step = (2 * Math.PI * read(frequency, time)) / RATE;
    low += step * middle;
    middle += step * (input(time) - low - middle / sharpness);
    return middle / sharpness;
  };
}

export const gain =
  (input: Signal, amount: Control): Signal =>
  (time) =>
    input(time) * read(amount, time);

export const mix =
  (...inputs: Signal[]): Signal =>
  (time) => {
    let sum = 0;
    for (const input of inputs) sum += input(time);
    return sum;
  };

/** Plays the input from `start` on, for at most so many seconds. */
export const at =
  (start: number, input: Signal, seconds = Number.POSITIVE_INFINITY): Signal =>
  (time) =>
    time < start || time > start + seconds ? 0 : input(time - start);

/** Struck: rises at once and has all but died away after so many seconds. */
export const struck = (input: Signal, seconds: number): Signal =>
  at(
    0,
    gain(input, (time) => Math.min(time / 0.002, 1) * Math.exp((-6 * time) / seconds)),
    1.5 * seconds,
  );

/** Straight lines through [time, value] points, level before the first and after the last. */
export const line =
  (...points: (readonly [number, number])[]): Signal =>
  (time) => {
    const next = points.findIndex(([when]) => when > time);
    if (next <= 0) return points[next === 0 ? 0 : points.length - 1][1];
    const [from, to] = [points[next - 1], points[next]];
    return from[1] + ((to[1] - from[1]) * (time - from[0])) / (to[0] - from[0]);
  };

export const wobble =
  (centre: number, depth: number, perSecond: number): Signal =>
  (time) =>
    centre + depth * Math.sin(2 * Math.PI * perSecond * time);

/** The frequency so many semitones above the C over middle C. */
export const note = (semitones: number): number => 523.25 * 2 ** (semitones / 12);

/** A sound that plays once, scaled so that its loudest sample is `peak`. */
export function sound(seconds: number, peak: number, recipe: () => Signal): AudioClip {
  const release = line([seconds - 0.02, 1], [seconds, 0]);
  return new AudioClip(seconds, function* () {
    return normalise(yield* sample(gain(recipe(), release), seconds), peak);
  });
}

/** A sound without a seam: what follows its end is faded into its beginning. */
export function loop(seconds: number, peak: number, recipe: () => Signal): AudioClip {
  return new AudioClip(seconds, function* () {
    const samples = yield* sample(recipe(), seconds + 0.25);
    const length = Math.round(seconds * RATE);
    const overlap = samples.length - length;
    for (let index = 0; index < overlap; index++) {
      const turn = (index / overlap) * (Math.PI / 2);
      samples[index] = samples[index] * Math.sin(turn) + samples[length + index] * Math.cos(turn);
    }
    return normalise(samples.subarray(0, length), peak);
  });
}

function* sample(signal: Signal, seconds: number): Generator<void, Float32Array> {
  const samples = new Float32Array(Math.round(seconds * RATE));
  for (let index = 0; index < samples.length; index++) {
    if (index % SAMPLES_AT_ONCE === 0) yield;
    samples[index] = signal(index / RATE);
  }
  return samples;
}

function normalise(samples: Float32Array, peak: number): Float32Array {
  const loudest = samples.reduce((max, value) => Math.max(max, Math.abs(value)), 0);
  return samples.map((value) => (value * peak) / loudest);
}
