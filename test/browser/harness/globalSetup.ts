import type { TestProject } from 'vitest/node';
import { startDevServer } from '../../../tools/picture/devServer';
import { buildGame } from '../../../tools/setup/buildGame';
import { findChromium } from '../../../tools/setup/chromium';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the sources are served. */
    sourcesUrl: string;
    /** The folder of the production build. */
    dist: string;
  }
}

export default async function setUp(project: TestProject): Promise<() => Promise<void>> {
  // Installs Chromium if need be, once and outside any test's time limit.
  findChromium();
  project.provide('dist', await buildGame('.cache/test-dist'));
  const sources = await startDevServer();
  project.provide('sourcesUrl', sources.url);
  return sources.close;
}
