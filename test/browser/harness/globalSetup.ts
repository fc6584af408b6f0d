import type { TestProject } from 'vitest/node';
import { startDevServer } from '../../../tools/picture/devServer';
import { buildGame } from '../../../tools/setup/buildGame';
import { findChromium } from '../../../tools/setup/chromium';
import { findWebKit } from '../../../tools/setup/webkit';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the sources are served. */
    sourcesUrl: string;
    /** The folder of the production build. */
    dist: string;
    /** Which WebKit there is. */
    webkit: 'debian' | 'playwright' | undefined;
  }
}

const NO_WEBKIT =
  'WebKit is neither here nor to be installed, so its test was left out. As root on Debian, "npm test" installs it; ' +
  'elsewhere, "npx playwright-core install --with-deps webkit" may help.';

export default async function setUp(project: TestProject): Promise<() => Promise<void>> {
  // Installs the browsers if need be, once and outside any test's time limit.
  findChromium();
  const webkit = await findWebKit();
  if (!webkit && process.env.CI) throw new Error(NO_WEBKIT);
  project.provide('webkit', webkit);
  project.provide('dist', await buildGame('.cache/test-dist'));
  const sources = await startDevServer();
  project.provide('sourcesUrl', sources.url);
  return async () => {
    await sources.close();
    if (!webkit) console.warn(NO_WEBKIT);
  };
}
