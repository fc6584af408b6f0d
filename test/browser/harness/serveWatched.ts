/*
 * Serves a built site from a folder, with its root page changed in memory so that two functions
 * run in the browser ahead of the build's own scripts.
 */
import { readFileSync } from 'node:fs';
import type { Site } from '#server/Backend';
import { send } from '#server/http/Reply';
import { StaticFiles } from '#server/http/StaticFiles';
import { bePatient } from './bePatient';

/** Runs in the page, ahead of its own scripts. */
function keepErrors(): void {
  const errors: string[] = [];
  const keep = (...parts: unknown[]) =>
    errors.push(parts.map((part) => (part instanceof Error ? `${part}\n${part.stack}` : String(part))).join(' '));
  Object.assign(window, { errors });
  const { error: log } = console;
  console.error = (...parts) => {
    keep(...parts);
    log(...parts);
  };
  // Listens in the capture phase, since the failed load of a script or picture does not bubble up
  // to the window. Such an event carries no `error`, so the element's markup is kept in its place.
  addEventListener('error', ({ error, target }) => keep(error ?? `Not loaded: ${(target as Element).outerHTML}`), true);
  addEventListener('unhandledrejection', ({ reason }) => keep(reason));
}

/** The build, whose page keeps its errors in `window.errors`, for a browser that tells of none. */
export async function serveWatched(dist: string): Promise<Site> {
  const files = new StaticFiles(dist);
  // Both functions go into the page as source text, so neither may use anything from outside its
  // own body.
  const page = readFileSync(`${dist}/index.html`, 'utf8').replace(
    '<head>',
    `<head><script>(${keepErrors})();(${bePatient})()</script>`,
  );
  return {
    serve: (request, response, path) =>
      path === '/'
        ? send(response, { status: 200, type: 'text/html', body: page })
        : files.serve(request, response, path),
  };
}
