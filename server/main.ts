import { randomInt } from 'node:crypto';
import type { Server } from 'node:http';
import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
// biome-ignore lint/style/noRestrictedImports: the one place where the back-end is handed the art
import { readImage } from '#tools/art/readImage';
import { Backend, type Site } from './Backend';
import { FULL_GAME, readEnvironment } from './environment';

/** A browser keeps the guest's token by address, so the port should be the same from day to day. */
const DEFAULT_PORT = 4380;

const inProject = (path: string) => fileURLToPath(new URL(`../${path}`, import.meta.url));

const isDev = process.argv.includes('--dev');
const given = readEnvironment(process.env);
const dataFolder = resolve(given.dataFolder ?? inProject('.data'));

/** The game straight from its sources, reloading as they change. */
async function createDevSite(server: Server): Promise<Site> {
  const { createServer } = await import('vite');
  const vite = await createServer({
    root: inProject(''),
    // Vite serves any file of the project, and the saved world must not be one of them.
    server: {
      middlewareMode: true,
      ws: { server },
      fs: { deny: ['.env', '.env.*', '**/.git/**', '**/.data/**', `${dataFolder}/**`] },
    },
  });
  return { serve: (request, response) => vite.middlewares(request, response), close: () => vite.close() };
}

/** What the system refuses, such as a full disk or a taken port, needs no stack to be understood. */
function giveUp(error: NodeJS.ErrnoException): never {
  if (!error.syscall) throw error;
  console.error(`Kickvale cannot start: ${error.message}. Its data folder is ${dataFolder}.`);
  process.exit(1);
}

const backend = await Backend.start({
  ...FULL_GAME,
  ...given,
  port: given.port ?? DEFAULT_PORT,
  anyPortIfTaken: given.port === undefined,
  dist: inProject('dist'),
  createSite: isDev ? createDevSite : undefined,
  settings: { debug: isDev, ...FULL_GAME.settings, ...given.settings },
  dataFolder,
  seating: given.seating ?? FULL_GAME.seating,
  seed: randomInt(2 ** 31),
  record: false,
  readImage,
}).catch(giveUp);
console.log(`Kickvale is running at ${backend.url}`);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => backend.stop().then(() => process.exit()));
}
