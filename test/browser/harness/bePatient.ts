/** Runs in the page. On a busy machine it must give up neither its pictures nor its opponent: what is long takes longer. */
export function bePatient(): void {
  const later = window.setTimeout.bind(window);
  const setTimeout = (callback: () => void, delay = 0) => later(callback, delay < 10_000 ? delay : 10 * delay);
  Object.assign(window, { setTimeout });
}
