import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, posix, resolve, sep } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { ArtManifest, ArtSheet } from '../../engine/assets/ArtManifest';

export const PROJECT_ROOT = fileURLToPath(new URL('../..', import.meta.url));
export const PICTURES_MODULE = 'pictures.ts';

/** A folder of picture sources. */
export interface ArtFolder {
  /** Its asset path, such as "textures/goods". */
  name: string;
  directory: string;
  files: string[];
  /** Of everything its pictures are made from. */
  hash: string;
}

export type BuiltFolders = Record<string, { hash: string; sheets: Record<string, ArtSheet> }>;

/** The picture sources, and what has been built of them. It loads no drawing library, so asking it is fast. */
export class ArtCache {
  /** Every file that the last look at the sources read. */
  readonly inputs = new Set<string>();
  private readonly recordFile: string;

  constructor(
    readonly sources = join(PROJECT_ROOT, 'assets/textures'),
    readonly output = join(PROJECT_ROOT, '.cache/art'),
  ) {
    this.recordFile = join(output, 'manifest.json');
  }

  folders(): ArtFolder[] {
    const filesByFolder = new Map<string, string[]>();
    for (const entry of readdirSync(this.sources, { recursive: true, encoding: 'utf8' }).sort()) {
      const { dir, base, ext } = posix.parse(entry.split(sep).join('/'));
      if (ext === '.svg' || base === PICTURES_MODULE) filesByFolder.set(dir, [...(filesByFolder.get(dir) ?? []), base]);
    }
    return [...filesByFolder].map(([folder, files]) => {
      const directory = join(this.sources, folder);
      return { name: posix.join('textures', folder), directory, files, hash: this.hash(directory, files) };
    });
  }

  built(): BuiltFolders {
    return existsSync(this.recordFile) ? JSON.parse(readFileSync(this.recordFile, 'utf8')) : {};
  }

  isFresh(): boolean {
    const [folders, built] = [this.folders(), this.built()];
    return (
      folders.length === Object.keys(built).length && folders.every(({ name, hash }) => built[name]?.hash === hash)
    );
  }

  manifest(): ArtManifest {
    return { sheets: Object.assign({}, ...Object.values(this.built()).map(({ sheets }) => sheets)) };
  }

  files(): string[] {
    return Object.values(this.manifest().sheets).flatMap(({ pages }) => pages.map(({ file }) => file));
  }

  /** Whole or not at all: the development server and the tests may be reading meanwhile. */
  write(file: string, content: Buffer | string): void {
    mkdirSync(this.output, { recursive: true });
    const draft = join(this.output, `${file}.${process.pid}.tmp`);
    writeFileSync(draft, content);
    renameSync(draft, join(this.output, file));
  }

  /** Records a finished build and removes the pictures of earlier ones. */
  commit(built: BuiltFolders): void {
    const before = this.files();
    this.write('manifest.json', JSON.stringify(built));
    const kept = new Set(this.files());
    for (const file of before) if (!kept.has(file)) rmSync(join(this.output, file), { force: true });
  }

  /** Covers the files, the drawing code, and all that they import. */
  private hash(directory: string, files: string[]): string {
    const hash = createHash('sha1').update(files.join());
    const inputs = new Set([join(PROJECT_ROOT, 'tools/art/drawSheets.ts'), ...files.map((f) => join(directory, f))]);
    for (const input of inputs) {
      const text = readFileSync(input, 'utf8');
      hash.update(text);
      this.inputs.add(input);
      for (const [, specifier] of text.matchAll(/^(?!import type)(?:import|export|}).*\bfrom '([^']+)';$/gm)) {
        const imported = importedFile(specifier, input);
        if (existsSync(imported)) inputs.add(imported);
      }
    }
    return hash.digest('hex');
  }
}

/** For a package its description, which changes with its version. */
function importedFile(specifier: string, importer: string): string {
  if (specifier.startsWith('.')) return resolve(dirname(importer), `${specifier}.ts`);
  if (specifier.startsWith('#')) return join(PROJECT_ROOT, `${specifier.slice(1)}.ts`);
  return join(PROJECT_ROOT, 'node_modules', specifier, 'package.json');
}
