/*
 * Ties the art build to Vite through one virtual module. Loading that module builds what is stale
 * and then returns the manifest, and the dev server and the bundle take their files from the same
 * cache. A changed source marks the module for reloading, which leads back to the build.
 */
import { execFile } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import type { Plugin } from 'vite';
import { ArtCache, PROJECT_ROOT } from './ArtCache.ts';

const MODULE = 'virtual:art';
/**
 * The leading null character is the Rollup convention that keeps other plugins from resolving the
 * id.
 */
const RESOLVED_MODULE = `\0${MODULE}`;
const FOLDER = 'art/';

/** Keeps the art built, offers its manifest as "virtual:art", and serves or emits its files. */
export function artPlugin(): Plugin {
  const cache = new ArtCache();
  let base = '/';
  let lastBuild: Promise<unknown> = Promise.resolve();

  // In a process of its own, which loads the picture modules afresh and takes their memory away with it.
  async function buildIfStale(): Promise<void> {
    // This check also reads the sources and so fills `cache.inputs`, on which `hotUpdate` relies.
    if (cache.isFresh()) return;
    // Node's thread pool has four threads by default, and its size must be set before the process
    // first uses it.
    const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
    await promisify(execFile)(process.execPath, ['--import', 'tsx', 'tools/art/main.ts'], { cwd: PROJECT_ROOT, env });
  }

  return {
    name: 'art',
    configResolved(config) {
      base = config.base;
    },
    resolveId: { filter: { id: new RegExp(`^${MODULE}$`) }, handler: () => RESOLVED_MODULE },
    load: {
      filter: { id: new RegExp(`${MODULE}$`) },
      async handler() {
        // Queues behind the previous build, so two loads never build at once. Passing the function
        // twice lets the next build run even if the last one failed.
        lastBuild = lastBuild.then(buildIfStale, buildIfStale);
        await lastBuild;
        return `export const baseUrl = ${JSON.stringify(base + FOLDER)};
          export const manifest = ${JSON.stringify(cache.manifest())};`;
      },
    },
    generateBundle() {
      for (const file of cache.files()) {
        this.emitFile({ type: 'asset', fileName: FOLDER + file, source: readFileSync(join(cache.output, file)) });
      }
    },
    configureServer(server) {
      server.middlewares.use(`/${FOLDER}`, (request, response, next) => {
        // The server strips the mount path, so the URL is "/" and the file name. Only files in the
        // manifest are served; other requests go on.
        const file = cache.files().find((name) => request.url === `/${name}`);
        if (!file) return next();
        response.setHeader('Content-Type', `image/${extname(file).slice(1)}`);
        response.end(readFileSync(join(cache.output, file)));
      });
    },
    hotUpdate({ file, modules }) {
      const path = normalize(file);
      const manifest = this.environment.moduleGraph.getModuleById(RESOLVED_MODULE);
      // The folder check also catches new files, which `inputs` does not know yet. Before the
      // module has been loaded there is nothing to reload.
      if (manifest && (path.startsWith(cache.sources) || cache.inputs.has(path))) return [...modules, manifest];
    },
  };
}
