import { type Browser, webkit } from 'playwright-core';
import { afterAll, expect, inject, onTestFinished } from 'vitest';
import type { Size } from '#engine/math/geometry';
import { Backend, type BackendOptions } from '#server/Backend';
import { readImage } from '#tools/art/readImage';
import { PREVIEW_PAGE } from '#tools/picture/Showing';
import { launchChromium } from '#tools/setup/chromium';
import { becomeOldest } from './becomeOldest';
import { GamePage } from './GamePage';
import { serveWatched } from './serveWatched';
import { WebDriverBrowser } from './WebDriverBrowser';

interface Screen {
  /** In CSS pixels. Small by default, since every pixel is drawn in software. */
  size?: Size;
  pixelRatio?: number;
  /** A touch screen instead of a mouse. */
  touch?: boolean;
  locale?: string;
  userAgent?: string;
  /** Chromium by default. WebKit has no touch screen, and may have a size of its own. */
  browser?: keyof typeof BROWSERS;
}

const BROWSERS = {
  chromium: launchChromium,
  webkit: () => (inject('webkit') === 'playwright' ? webkit.launch() : WebDriverBrowser.launch()) as Promise<Browser>,
};

const running = new Map<keyof typeof BROWSERS, Promise<Browser>>();

afterAll(() => Promise.all([...running.values()].map(async (browser) => (await browser).close())));

/** The preview page, showing a scene, a prefab, or a fixture: "/test/browser/fixtures/file.tsx#export". */
export async function openPreview(asset: string, screen: Screen = {}): Promise<GamePage> {
  const game = await open(`${inject('sourcesUrl')}${PREVIEW_PAGE}?asset=`, screen);
  await game.show(asset);
  return game;
}

/** The production build, served with the debug setting by a back-end of its own. */
export async function openGame(screen: Screen = {}, options: BackendOptions = {}) {
  const settings = { debug: true, ...options.settings };
  const dist = inject('dist');
  const site = screen.browser === 'webkit' ? { createSite: () => serveWatched(dist) } : { dist };
  const backend = await Backend.start({ ...site, readImage, ...options, settings });
  onTestFinished(() => backend.stop());
  return { game: await open(backend.url, screen), backend };
}

/** A further player of the same back-end, with a storage of his own. */
export const joinGame = (backend: Backend, screen: Screen = {}) => open(backend.url, screen);

function launch(name: keyof typeof BROWSERS = 'chromium'): Promise<Browser> {
  const browser = running.get(name) ?? BROWSERS[name]();
  running.set(name, browser);
  return browser;
}

/** The page closes with the test, and fails it if it has thrown or logged an error that the test has not taken. */
async function open(url: string, screen: Screen): Promise<GamePage> {
  const { size = { width: 270, height: 480 }, pixelRatio = 1, touch = false, locale = 'en', userAgent } = screen;
  const page = await (await launch(screen.browser)).newPage({
    viewport: size,
    deviceScaleFactor: pixelRatio,
    hasTouch: touch,
    locale,
    userAgent,
  });
  if (screen.browser !== 'webkit') await becomeOldest(page);
  const game = new GamePage(page, touch);
  onTestFinished(async () => {
    const errors = game.takeErrors();
    await page.close();
    expect(errors, 'errors of the page').toEqual([]);
  });
  await game.goto(url);
  return game;
}
