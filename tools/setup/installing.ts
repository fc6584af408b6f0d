import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** A file may be there and not start: a download that lacks system libraries, or a stub for a missing package. */
export const starts = (path: string): boolean =>
  existsSync(path) && (process.platform === 'win32' || spawnSync(path, ['--version']).status === 0);

/** The first of these programs that PATH leads to. */
export function onPath(names: readonly string[]): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter).filter(Boolean);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(starts);
}

/** Runs the command, and leaves it to the caller to look whether the program is there now. */
export function tryToInstall(program: string, command: string): void {
  console.log(`${program} was not found; trying: ${command}`);
  spawnSync(command, { shell: true, stdio: 'inherit' });
}

/** Only root may install Debian's packages. */
export function tryApt(program: string, packages: string): void {
  if (process.getuid?.() !== 0 || !onPath(['apt-get'])) return;
  const install = `apt-get install -y --no-install-recommends ${packages}`;
  tryToInstall(program, `apt-get update; DEBIAN_FRONTEND=noninteractive ${install}`);
}
