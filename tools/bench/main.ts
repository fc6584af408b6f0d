import type { Browser, Page } from 'playwright-core';
import { Backend } from '#server/Backend';
import { readImage } from '../art/readImage';
import { startDevServer } from '../picture/devServer';
import { buildGame } from '../setup/buildGame';
import { launchChromium } from '../setup/chromium';
import { type FirstLoad, measureFirstLoad } from './firstLoad';
import { median } from './median';

const RUNS = 5;
/** How much more script time than PixiJS alone the engine may take. */
const HIGHEST_RATIO = 1.5;

interface Run {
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

async function measureFrames(browser: Browser, sourcesUrl: string): Promise<Run> {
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

async function repeat<T>(measure: () => Promise<T>): Promise<T[]> {
  const runs: T[] = [];
  while (runs.length < RUNS) runs.push(await measure());
  return runs;
}

function reportFrames(runs: readonly Run[]): void {
  const of = (key: keyof Run) => median(runs.map((run) => run[key]));
  const time = (key: keyof Run) => `${of(key).toFixed(3)} ms`;
  const ratios = runs.map(({ ratio }) => ratio.toFixed(2)).join(' ');
  console.log(`600 moving nodes   ${time('engine')} of script a frame; PixiJS alone ${time('pixi')}`);
  console.log(`ratio              ${of('ratio').toFixed(2)} (at most ${HIGHEST_RATIO}); each run: ${ratios}`);
  console.log(`still screen       ${time('still')} of script a frame, ${of('stillPictures')} pictures drawn`);
  if (of('ratio') > HIGHEST_RATIO || of('stillPictures') > 0) process.exitCode = 1;
}

function reportFirstLoad(line: string, runs: readonly FirstLoad[]): void {
  const of = (key: keyof FirstLoad) => median(runs.map((run) => run[key]));
  const times = `splash after ${of('splash').toFixed(0)} ms, first picture after ${of('picture').toFixed(0)} ms`;
  console.log(`${line.padEnd(19)}${times}; until then ${of('bytes')} bytes in ${of('requests')} requests`);
}

const backend = await Backend.start({ dist: await buildGame('.cache/bench-dist'), readImage });
const [sources, browser] = await Promise.all([startDevServer(), launchChromium()]);
try {
  console.log(`Medians of ${RUNS} runs`);
  reportFrames(await repeat(() => measureFrames(browser, sources.url)));
  reportFirstLoad('first load, local', await repeat(() => measureFirstLoad(browser, backend.url, false)));
  reportFirstLoad('at 4 Mbit/s', await repeat(() => measureFirstLoad(browser, backend.url, true)));
} finally {
  await Promise.all([browser.close(), sources.close(), backend.stop()]);
}
