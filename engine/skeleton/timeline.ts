import { easingOf } from '../animation/easing';
import { lerp } from '../math/scalar';
import type { BoneKey } from './ArmatureData';

type Timed = { readonly duration?: number };

/** The frame at which the entry with that index begins. */
export const startOf = (entries: readonly Timed[], index: number): number =>
  entries.slice(0, index).reduce((sum, { duration = 0 }) => sum + duration, 0);

/** The entry whose span holds the frame; -1 at or past the end. */
export const indexAt = (entries: readonly Timed[], frame: number): number =>
  entries.findIndex((_, index) => startOf(entries, index + 1) > frame);

/** One number of a bone's keys, eased between them. From the last key on, its value holds. */
export function valueAt<Key extends BoneKey>(
  keys: readonly Key[] = [],
  frame: number,
  read: (key: Key) => number | undefined,
): number {
  if (keys.length === 0) return 0;
  const found = indexAt(keys, frame);
  const index = found < 0 ? keys.length - 1 : found;
  const [key, next] = [keys[index], keys[index + 1]];
  if (!next) return read(key) ?? 0;
  const progress = (frame - startOf(keys, index)) / (key.duration || 1);
  return lerp(read(key) ?? 0, read(next) ?? 0, easingOf(key.curve)(progress));
}
