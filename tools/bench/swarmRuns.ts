import type { Browser, Page } from 'playwright-core';
import { median } from './median';
import { report } from './report';

/** How much more script time than PixiJS alone the engine may take. */
const HIGHEST_RATIO = 1.5;

export interface Run {
  pixi: number;
  engine: number;
  ratio: number;
  still: number;
  stillPictures: number;
}

async function openBenchPage(browser: Browser, url: string): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 270, height: 480 } });
  await page.goto(`${url}/tools/bench/bench.html`);
  return page;
}

export async function measureSwarms(browser: Browser, sourcesUrl: string): Promise<Run> {
  // A page each, so that neither finds PixiJS tuned to the other; at one time, so that both meet the same load.
  const [pixiPage, enginePage] = [await openBenchPage(browser, sourcesUrl), await openBenchPage(browser, sourcesUrl)];
  const [pixi, engine] = await Promise.all([
    pixiPage.evaluate(() => window.bench.moving('pixi')),
    enginePage.evaluate(() => window.bench.moving('engine')),
  ]);
  const still = await enginePage.evaluate(() => window.bench.still());
  await Promise.all([pixiPage.close(), enginePage.close()]);
  return { pixi, engine, ratio: engine / pixi, still: still.milliseconds, stillPictures: still.pictures };
}

export function reportSwarms(runs: readonly Run[]): void {
  const of = (key: keyof Run) => median(runs.map((run) => run[key]));
  const time = (key: keyof Run) => `${of(key).toFixed(3)} ms`;
  const [ratio, pictures] = [of('ratio'), of('stillPictures')];
  const ratios = runs.map(({ ratio }) => ratio.toFixed(2)).join(' ');
  report('600 moving nodes', `${time('engine')} of script a frame; PixiJS alone ${time('pixi')}`);
  report('ratio', `${ratio.toFixed(2)} (at most ${HIGHEST_RATIO}); each run: ${ratios}`, ratio <= HIGHEST_RATIO);
  report('still screen', `${time('still')} of script a frame, ${pictures} pictures drawn`, pictures === 0);
}

/** The script time of a frame of PixiJS alone, for as long as the work takes, so that both meet the same load. */
export async function timePixiBeside<T>(browser: Browser, sourcesUrl: string, work: () => Promise<T>) {
  const page = await openBenchPage(browser, sourcesUrl);
  await page.evaluate(() => window.bench.moving('pixi'));
  const times: number[] = [];
  let isOver = false;
  const working = work().finally(() => {
    isOver = true;
  });
  const timing = async () => {
    while (!isOver) times.push(await page.evaluate(() => window.bench.again()));
  };
  const [result] = await Promise.all([working, timing()]);
  await page.close();
  return { result, pixi: median(times) };
}
