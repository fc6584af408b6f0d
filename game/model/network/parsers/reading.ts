/** A value that an answer may leave out or send as null. */
export type Maybe<T> = T | null | undefined;

/** Anything but a list counts as an empty one. */
export function listOf<T>(value: Maybe<readonly T[]>): readonly T[] {
  return Array.isArray(value) ? value : [];
}

/** Leaves out the entries that read as none, so that one gap in a list does not fail the whole answer. */
export function present<T>(entries: readonly Maybe<T>[]): T[] {
  return entries.filter((entry) => entry != null);
}

/** For what a record cannot do without: the throw fails the request here, rather than its receiver later. */
export function required<T>(value: Maybe<T>): T {
  if (value == null) throw new TypeError('The answer lacks a required value');
  return value;
}

/** As `pick`, for keys that the record cannot do without. */
export function demand<T extends object, K extends keyof T>(json: T, ...keys: K[]): Pick<T, K> {
  for (const key of keys) required(json[key]);
  return pick(json, ...keys);
}

/**
 * Copies the keys that keep their names in the record, and nothing else that the answer may carry. A null is left out:
 * some services send it for what others do not mention.
 */
export function pick<T extends object, K extends keyof T>(json: T, ...keys: K[]): Pick<T, K> {
  return Object.fromEntries(keys.filter((key) => json[key] != null).map((key) => [key, json[key]])) as Pick<T, K>;
}
