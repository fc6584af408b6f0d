import type { Browser, Page } from 'playwright-core';
import { Backend } from '#server/Backend';
import { startDevServer } from '../picture/devServer';
import { buildGame } from '../setup/buildGame';
import { launchChromium } from '../setup/chromium';
import { type FirstLoad, measureFirstLoad } from './firstLoad';
import { median } from './median';

const RUNS = 5;
/** How much more script time than PixiJS alone the engine may take. */
const HIGHEST_RATIO = 1.5;

interface Run extends FirstLoad {
  pixi: number;
  engine: number;
  ratio: number;
  still: number;
  stillPictures: number;
}

/** A page each, so that neither way of drawing finds PixiJS tuned to the other. */
async function inBenchPage<T>(browser: Browser, url: string, measure: (page: Page) => Promise<T>): Promise<T> {
  const page = await browser.newPage({ viewport: { width: 270, height: 480 } });
  await page.goto(`${url}/tools/bench/bench.html`);
  return measure(page).finally(() => page.close());
}

async function runOnce(browser: Browser, sourcesUrl: string, gameUrl: string): Promise<Run> {
  const pixi = await inBenchPage(browser, sourcesUrl, (page) => page.evaluate(() => window.bench.moving('pixi')));
  const [engine, still] = await inBenchPage(browser, sourcesUrl, (page) =>
    page.evaluate(async () => [await window.bench.moving('engine'), await window.bench.still()] as const),
  );
  const load = await measureFirstLoad(browser, gameUrl);
  return { ...load, pixi, engine, ratio: engine / pixi, still: still.milliseconds, stillPictures: still.pictures };
}

function report(runs: readonly Run[]): void {
  const of = (key: keyof Run) => median(runs.map((run) => run[key]));
  const time = (key: keyof Run) => `${of(key).toFixed(3)} ms`;
  console.log(`Medians of ${runs.length} runs
  600 moving nodes   ${time('engine')} of script a frame; PixiJS alone ${time('pixi')}
  ratio              ${of('ratio').toFixed(2)} (at most ${HIGHEST_RATIO})
  still screen       ${time('still')} of script a frame, ${of('stillPictures')} pictures drawn
  first picture      ${of('milliseconds').toFixed(0)} ms after the page opens
  first load         ${of('bytes')} bytes in ${of('requests')} requests`);
  if (of('ratio') > HIGHEST_RATIO || of('stillPictures') > 0) process.exitCode = 1;
}

const backend = await Backend.start({ dist: await buildGame('.cache/bench-dist') });
const [sources, browser] = await Promise.all([startDevServer(), launchChromium()]);
try {
  const runs: Run[] = [];
  while (runs.length < RUNS) runs.push(await runOnce(browser, sources.url, backend.url));
  report(runs);
} finally {
  await Promise.all([browser.close(), sources.close(), backend.stop()]);
}
