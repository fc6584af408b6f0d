/** All that a log may say about a peer link's signal: the rest holds connection passwords and the player's addresses. */
export function describeSignal(signal: unknown): string {
  const kind = (signal as { type?: unknown } | null | undefined)?.type;
  return typeof kind === 'string' && /^[a-z]{1,24}$/i.test(kind) ? kind : 'unknown';
}
