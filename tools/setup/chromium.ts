import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe'];

/** WebGL in software, so that pictures are the same with any graphics card and with none. */
const FLAGS = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--force-color-profile=srgb', '--mute-audio'];

export const launchChromium = (): Promise<Browser> => chromium.launch({ executablePath: findChromium(), args: FLAGS });

/** The one that CHROMIUM_PATH names, else one on PATH, else Playwright's download, else Debian's package. */
export function findChromium(): string {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !existsSync(chosen)) throw new Error(`CHROMIUM_PATH names ${chosen}, which does not exist.`);
  const found = chosen || onPath() || downloaded() || installedWithApt();
  if (found) return found;
  throw new Error(
    'Chromium is needed and could not be installed. Install it ("sudo apt-get install chromium" on Debian, or ' +
      '"npx playwright-core install --with-deps chromium"), or set CHROMIUM_PATH to a Chromium or Chrome.',
  );
}

/** A file may be there and not start: a download that lacks system libraries, or a stub for a missing package. */
const starts = (path: string): boolean =>
  existsSync(path) && (process.platform === 'win32' || spawnSync(path, ['--version']).status === 0);

function onPath(names = NAMES): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter).filter(Boolean);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(starts);
}

function downloaded(): string | undefined {
  const path = chromium.executablePath();
  if (!existsSync(path)) run('npx playwright-core install --no-shell chromium');
  return starts(path) ? path : undefined;
}

function installedWithApt(): string | undefined {
  if (process.getuid?.() !== 0 || !onPath(['apt-get'])) return undefined;
  run('apt-get update; DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends chromium');
  return onPath();
}

function run(command: string): void {
  console.log(`Chromium was not found; trying: ${command}`);
  spawnSync(command, { shell: true, stdio: 'inherit' });
}
