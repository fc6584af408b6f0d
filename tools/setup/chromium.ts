import { existsSync } from 'node:fs';
import { type Browser, chromium } from 'playwright-core';
import { onPath, starts, tryApt, tryToInstall } from './installing';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe'];

/** WebGL in software, so that pictures are the same with any graphics card and with none. */
const FLAGS = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--force-color-profile=srgb', '--mute-audio'];

/** For the start, which takes a busy machine long. */
const PATIENCE = 180_000;

export const launchChromium = (...more: string[]): Promise<Browser> =>
  chromium.launch({ executablePath: findChromium(), args: [...FLAGS, ...more], timeout: PATIENCE });

/** The one that CHROMIUM_PATH names, else one on PATH, else Playwright's download, else Debian's package. */
export function findChromium(): string {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !existsSync(chosen)) throw new Error(`CHROMIUM_PATH names ${chosen}, which does not exist.`);
  const found = chosen || onPath(NAMES) || downloaded() || installedWithApt();
  if (found) return found;
  throw new Error(
    'Chromium is needed and could not be installed. Install it ("sudo apt-get install chromium" on Debian, or ' +
      '"npx playwright-core install --with-deps chromium"), or set CHROMIUM_PATH to a Chromium or Chrome.',
  );
}

function downloaded(): string | undefined {
  const path = chromium.executablePath();
  if (!existsSync(path)) tryToInstall('Chromium', 'npx playwright-core install --no-shell chromium');
  return starts(path) ? path : undefined;
}

function installedWithApt(): string | undefined {
  tryApt('Chromium', 'chromium');
  return onPath(NAMES);
}
