/*
 * Takes pictures of assets from the command line. The arguments become a list of showings, and
 * each one is sent to a preview page that stays open for a whole screen size. The shots are kept
 * in memory until every size is done, then saved one by one or joined on a sheet. A showing that
 * fails is reported and left out, and the others go on.
 */
import { mkdirSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { parseArgs } from 'node:util';
import type { Browser, Page } from 'playwright-core';
import type { Rect, Size } from '#engine/math/geometry';
import { launchChromium } from '../setup/chromium';
import { contactSheet, type Shot } from './contactSheet';
import { startDevServer } from './devServer';
import { PREVIEW_PAGE, type Showing } from './Showing';
import { watchErrors } from './watchErrors';

const USAGE = `npm run picture -- <asset or folder> [clip@seconds] [<asset> [clip@seconds] ...] [options]

  prefabs/ui/Score, scenes/LobbyScene    an asset; a folder stands for all below it
  /tools/x.tsx, /tools/x.tsx#name        any module's node tree: its default export, or a named one
  WindowAppear@0.1, WindowAppear@        the asset before it, in that pose of the clip, or in its last
  --size narrow,wide,720x1280            screens: normal (1080x1920, the default), narrow, wide, or any
  --on A/B,Badge  --off Spinner          nodes to switch, by path or by name
  --wait 1.5                             seconds to let it run first
  --lang pl                              the language of the texts
  --crop                                 only the part of the screen that the asset covers
  --sheet                                all on one picture, cropped: pictures/sheet.png

The same, live: ${PREVIEW_PAGE}?asset=prefabs/ui/Score under "npm run dev".`;

const SCREENS: Record<string, string> = { normal: '1080x1920', narrow: '864x1920', wide: '1440x1920' };
const CROP_MARGIN = 40;

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: 'normal' },
    on: { type: 'string' },
    off: { type: 'string' },
    wait: { type: 'string', default: '0' },
    lang: { type: 'string', default: 'en' },
    crop: { type: 'boolean' },
    sheet: { type: 'boolean' },
  },
});

/**
 * A module's address stays as it is. Other arguments lose "assets/", ".tsx" and a closing slash,
 * so `assets/prefabs/ui/Score.tsx` becomes `prefabs/ui/Score`. A folder gives the .tsx files at
 * any depth whose names begin with a capital; a path that does not exist passes as an asset and
 * fails only when shown.
 */
function assetsAt(argument: string): string[] {
  if (argument.startsWith('/')) return [argument];
  const path = argument.replace(/^assets\/|\.tsx$|\/$/g, '');
  if (!statSync(`assets/${path}`, { throwIfNoEntry: false })?.isDirectory()) return [path];
  const files = readdirSync(`assets/${path}`, { recursive: true, encoding: 'utf8' });
  return files.filter((file) => /^[A-Z].*\.tsx$/.test(basename(file))).map((file) => `${path}/${file.slice(0, -4)}`);
}

function readShowings(): Showing[] {
  const [on, off] = [options.on?.split(','), options.off?.split(',')];
  let assets: string[] = [];
  return positionals.flatMap((argument, index) => {
    const clip = argument.includes('@') ? argument.replace(/@$/, '') : undefined;
    if (clip === undefined) assets = assetsAt(argument);
    // An asset with a clip right behind it is not shown plain as well.
    const clipFollows = clip === undefined && positionals[index + 1]?.includes('@');
    return clipFollows ? [] : assets.map((asset) => ({ asset, clip, on, off }));
  });
}

/**
 * Sets the exit code instead of exiting, so the remaining pictures are still taken and the browser
 * and server get closed.
 */
function fail(message: string): void {
  console.error(message);
  process.exitCode = 1;
}

async function openPreview(browser: Browser, url: string, screen: string): Promise<Page> {
  // A name is looked up, anything else is read as a size itself: "narrow" gives 864 and 1920,
  // "720x1280" gives 720 and 1280.
  const [width, height] = (SCREENS[screen] ?? screen).split('x').map(Number);
  const page = await browser.newPage({ viewport: { width, height }, locale: options.lang });
  // Set before the page is opened, so that errors during loading are reported too.
  watchErrors(page, (message) => fail(`Page error: ${message}`));
  page.on('console', (message) => {
    if (message.type() === 'warning' && !message.text().includes('GL Driver')) console.warn(message.text());
  });
  await page.goto(`${url}${PREVIEW_PAGE}?asset=`);
  return page;
}

/** What reaches beyond the screen is cut off by the screenshot itself. */
const withMargin = ({ x, y, width, height }: Rect, screen: Size): Rect => ({
  x: Math.min(x - CROP_MARGIN, screen.width - 1),
  y: Math.min(y - CROP_MARGIN, screen.height - 1),
  width: width + 2 * CROP_MARGIN,
  height: height + 2 * CROP_MARGIN,
});

async function shoot(page: Page, showing: Showing, screen: string): Promise<Shot> {
  const area = await page.evaluate((showing) => window.show(showing), showing);
  await page.waitForTimeout(Number(options.wait) * 1000);
  // Without a clip the screenshot is the whole screen. A sheet crops even when `--crop` is not
  // given.
  const clip = options.crop || options.sheet ? withMargin(area, page.viewportSize() ?? area) : undefined;
  const parts = [basename(showing.asset).replace('.tsx', ''), showing.clip, screen !== 'normal' && screen];
  return { caption: parts.filter(Boolean).join('-').replace('#', '-'), png: await page.screenshot({ clip }) };
}

function save({ caption, png }: Shot): void {
  mkdirSync('pictures', { recursive: true });
  writeFileSync(`pictures/${caption}.png`, png);
  console.log(`${process.cwd()}/pictures/${caption}.png`);
}

async function takePictures(showings: Showing[]): Promise<void> {
  const [site, browser] = await Promise.all([startDevServer(), launchChromium()]);
  const shots: Shot[] = [];
  try {
    for (const screen of options.size.split(',')) {
      const page = await openPreview(browser, site.url, screen);
      for (const showing of showings) {
        // `fail` returns nothing, so a failed showing leaves `shot` empty and the next line skips
        // it.
        const shot = await shoot(page, showing, screen).catch((error) => fail(`${showing.asset}: ${error.message}`));
        if (shot) shots.push(shot);
      }
      await page.close();
    }
    // The sheet gets a new page, because the preview pages are closed by now and `contactSheet`
    // replaces its page's content and size.
    if (options.sheet) save({ caption: 'sheet', png: await contactSheet(await browser.newPage(), shots) });
    else shots.forEach(save);
  } finally {
    await Promise.all([browser.close(), site.close()]);
  }
}

/**
 * Also empty when only clips are named, or a folder holds no fitting file; then the usage is
 * printed and no browser starts.
 */
const showings = readShowings();
if (showings.length > 0) await takePictures(showings);
else fail(USAGE);
