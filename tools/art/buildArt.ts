/*
 * Compares each folder's hash with the recorded one, draws those that differ side by side and
 * commits the new record once all are done. If one folder fails, the commit is not reached and the
 * old record stays valid.
 */
import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Pictures } from '#assets/drawing/Picture';
import { type ArtCache, type ArtFolder, type BuiltFolders, PICTURES_MODULE } from './ArtCache';
import { drawSheets } from './drawSheets';

/** Draws the folders whose sources have changed, and gives their names. */
export async function buildArt(cache: ArtCache): Promise<string[]> {
  const [folders, before] = [cache.folders(), cache.built()];
  const stale = folders.filter(({ name, hash }) => before[name]?.hash !== hash);
  // Starts from the folders that exist now, so a deleted one drops out and the commit removes its
  // files. Stale entries are replaced below.
  const built: BuiltFolders = Object.fromEntries(folders.map(({ name }) => [name, before[name]]));
  await Promise.all(
    stale.map(async (folder) => {
      const { pictures, atlasName } = await readFolder(folder);
      const sheets = await drawSheets(folder.name, atlasName, pictures, (file, content) => cache.write(file, content));
      // The hash dates from before the drawing, so a source edited meanwhile is stale again next
      // time.
      built[folder.name] = { hash: folder.hash, sheets };
    }),
  );
  cache.commit(built);
  return stale.map(({ name }) => name);
}

async function readFolder({ directory, files }: ArtFolder): Promise<{ pictures: Pictures; atlasName: string }> {
  const module: { default?: Pictures; atlasName?: string } = files.includes(PICTURES_MODULE)
    ? await import(pathToFileURL(join(directory, PICTURES_MODULE)).href)
    : {};
  const plain = files
    .filter((file) => file !== PICTURES_MODULE)
    .map((file) => [basename(file, '.svg'), readFileSync(join(directory, file), 'utf8')]);
  // On equal names the module's picture wins over the SVG file, as it is spread last.
  return { pictures: { ...Object.fromEntries(plain), ...module.default }, atlasName: module.atlasName ?? 'AutoAtlas' };
}
