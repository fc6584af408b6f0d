import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { webkit } from 'playwright-core';
import { tryApt, tryToInstall } from './installing';

/** Debian's WebKit with its driver, a screen that nobody sees, and what WebGL in software and sound take. */
const PACKAGES = [
  'webkit2gtk-driver',
  'xvfb',
  'libgl1-mesa-dri',
  'libegl1',
  'libegl-mesa0',
  'libgles2',
  'gstreamer1.0-plugins-base',
  'gstreamer1.0-plugins-good',
];

/** Which WebKit this machine has: Debian's packages, else Playwright's own build. Installs them if need be. */
export async function findWebKit(): Promise<'debian' | 'playwright' | undefined> {
  if (!hasPackages()) tryApt('WebKit', PACKAGES.join(' '));
  if (hasPackages()) return 'debian';
  if (!existsSync(webkit.executablePath())) tryToInstall('WebKit', 'npx playwright-core install webkit');
  return (await playwrightStarts()) ? 'playwright' : undefined;
}

function hasPackages(): boolean {
  const { stdout } = spawnSync('dpkg-query', ['--status', ...PACKAGES], { encoding: 'utf8' });
  return stdout?.match(/^Status: install ok installed$/gm)?.length === PACKAGES.length;
}

/** Only a launch tells whether it finds the system's libraries. */
const playwrightStarts = (): Promise<boolean> =>
  webkit.launch().then(
    (browser) => browser.close().then(() => true),
    () => false,
  );
