import type { Browser } from 'playwright-core';
import { watchErrors } from '../picture/watchErrors';

export interface FirstLoad {
  /** Milliseconds until the page's splash, and until the game's first picture. */
  splash: number;
  picture: number;
  /** As sent, up to the first picture. */
  bytes: number;
  requests: number;
}

/** A weak mobile connection: 4 Mbit/s, and 100 ms there and back. */
const SLOW_LINE = { offline: false, latency: 100, downloadThroughput: 500_000, uploadThroughput: 125_000 };

/** Runs in the page, before its own scripts. A picture with anything on it takes a draw call. */
function markFirstPicture(): void {
  const { prototype } = WebGL2RenderingContext;
  const { drawElements } = prototype;
  prototype.drawElements = function (...args) {
    performance.mark('first-picture');
    prototype.drawElements = drawElements;
    drawElements.apply(this, args);
  };
}

/** Opens the game with an empty cache. */
export async function measureFirstLoad(browser: Browser, url: string, slowLine: boolean): Promise<FirstLoad> {
  const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
  watchErrors(page, console.error);
  await page.addInitScript(markFirstPicture);
  if (slowLine) {
    const session = await page.context().newCDPSession(page);
    await session.send('Network.enable');
    await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  }
  await page.goto(url);
  await page
    .waitForFunction(() => performance.getEntriesByName('first-picture').length > 0)
    .catch((cause) => Promise.reject(new Error('The game drew no picture', { cause })));
  const load = await page.evaluate(() => {
    const [{ startTime }] = performance.getEntriesByName('first-picture');
    const [paint] = performance.getEntriesByName('first-contentful-paint');
    const files = performance
      .getEntries()
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ responseEnd }) => responseEnd <= startTime);
    const bytes = files.reduce((sum, { transferSize }) => sum + transferSize, 0);
    return { splash: paint?.startTime ?? startTime, picture: startTime, bytes, requests: files.length };
  });
  await page.close();
  return load;
}
