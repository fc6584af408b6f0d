type Id = string | number | null | undefined;

/** The server sends an id now as a number, now as its decimal text. A missing id matches nothing. */
export function isSameId(a: Id, b: Id): boolean {
  return a != null && b != null && String(a) === String(b);
}
