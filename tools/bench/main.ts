/*
 * Builds the game, starts a back-end for the build and a dev server for the sources, then prints
 * the bench's rows one measurement after another. Swarms and first loads are repeated and shown as
 * medians, while the played games get the built folder instead of an address. A missed mark only
 * sets the exit code in `report`, so the later rows still come.
 */
import { Backend } from '#server/Backend';
import { readImage } from '../art/readImage';
import { startDevServer } from '../picture/devServer';
import { buildGame } from '../setup/buildGame';
import { launchChromium } from '../setup/chromium';
import { type FirstLoad, measureFirstLoad } from './firstLoad';
import { reportAutoSpin, reportRest } from './frames';
import { reportLongRun } from './longRun';
import { median } from './median';
import { report } from './report';
import { measureSwarms, reportSwarms } from './swarmRuns';
import { reportWeight } from './weight';

const RUNS = 3;

/**
 * One run after the other, since runs side by side would slow each other down.
 */
async function repeat<T>(measure: () => Promise<T>): Promise<T[]> {
  const runs: T[] = [];
  while (runs.length < RUNS) runs.push(await measure());
  return runs;
}

/**
 * Each figure has its own median, so one row can mix figures of different runs.
 */
function reportFirstLoad(line: string, runs: readonly FirstLoad[]): void {
  const of = (key: keyof FirstLoad) => median(runs.map((run) => run[key]));
  const times = `splash after ${of('splash').toFixed(0)} ms, first picture after ${of('picture').toFixed(0)} ms`;
  report(line, `${times}; until then ${of('bytes')} bytes in ${of('requests')} requests`);
}

const dist = await buildGame('.cache/bench-dist');
const backend = await Backend.start({ dist, readImage });
const [sources, browser] = await Promise.all([startDevServer(), launchChromium()]);
try {
  console.log(`Medians of ${RUNS} runs`);
  reportSwarms(await repeat(() => measureSwarms(browser, sources.url)));
  reportFirstLoad('first load, local', await repeat(() => measureFirstLoad(browser, backend.url, false)));
  reportFirstLoad('at 4 Mbit/s', await repeat(() => measureFirstLoad(browser, backend.url, true)));
  console.log('The built game, played');
  await reportWeight(browser, dist);
  await reportAutoSpin(browser, dist, sources.url);
  await reportRest(browser, dist);
  await reportLongRun(dist);
} finally {
  // Reached after a failed measurement too; a browser or server left open could keep the process
  // from ending.
  await Promise.all([browser.close(), sources.close(), backend.stop()]);
}
