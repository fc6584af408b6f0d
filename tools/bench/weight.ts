import type { Browser, Page } from 'playwright-core';
import { MINIGAME_HANDS } from './game/tour';
import { PlayedGame } from './PlayedGame';
import { report } from './report';

const MB = 1_000_000;
const MOST_SENT = 2.5;
const MOST_AT_LOGIN = 100;
const MOST_IN_MATCH = 160;
/** For what the last minigame has released to be freed. */
const FREEING_TIME = 3000;

/** Everything since the page was opened with an empty cache, as it came over the line. */
async function megabytesSent(page: Page): Promise<number> {
  const sizes = await page.evaluate(() =>
    performance.getEntries().map((entry) => (entry instanceof PerformanceResourceTiming ? entry.transferSize : 0)),
  );
  return sizes.reduce((sum, size) => sum + size) / MB;
}

/** Asks the heap, not the game: every image that outlives a garbage collection counts, at four bytes a pixel. */
async function megabytesDecoded(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  const { result: prototype } = await session.send('Runtime.evaluate', { expression: 'HTMLImageElement.prototype' });
  const { objects } = await session.send('Runtime.queryObjects', { prototypeObjectId: String(prototype.objectId) });
  const { result } = await session.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: 'function () { return this.reduce((sum, image) => sum + 4 * image.width * image.height, 0) }',
  });
  await session.detach();
  return result.value / MB;
}

/** From now on no picture reaches the game before the callback is done. A turn's end is too late to see its peak. */
async function onEveryPicture(page: Page, callback: () => Promise<void>): Promise<void> {
  await page.exposeFunction('onPicture', callback);
  await page.evaluate(() => {
    const { host } = window.engine;
    const loadImage = host.loadImage.bind(host);
    host.loadImage = (url) => loadImage(url).finally(Reflect.get(window, 'onPicture'));
  });
}

/** What a first visit downloads, and what the pictures take of a phone's memory. */
export function reportWeight(browser: Browser, dist: string): Promise<void> {
  return PlayedGame.play(browser, { dist }, async (game) => {
    const { page, backend } = game;
    const [sent, atLogin] = [await megabytesSent(page), await megabytesDecoded(page)];
    report('until the login', `${sent.toFixed(2)} MB sent (at most ${MOST_SENT})`, sent <= MOST_SENT);
    report(
      'pictures at login',
      `${atLogin.toFixed(1)} MB decoded (at most ${MOST_AT_LOGIN})`,
      atLogin <= MOST_AT_LOGIN,
    );

    await game.enterLobby();
    await game.enterMatch();
    const before = await megabytesDecoded(page);
    let highest = before;
    await onEveryPicture(page, async () => {
      const size = await megabytesDecoded(page);
      highest = Math.max(highest, size);
    });
    for (const hand of MINIGAME_HANDS) {
      backend.switches.nextTurns(hand);
      await page.evaluate(() => window.probe.pilot.playTurn());
    }
    await page.evaluate((time) => window.probe.pilot.wait(time), FREEING_TIME);
    const [first, most, last] = [before, highest, await megabytesDecoded(page)].map((size) => size.toFixed(1));
    const figures = `${first} MB decoded, up to ${most} through every minigame (at most ${MOST_IN_MATCH}), ${last} after them`;
    report('pictures in match', figures, highest <= MOST_IN_MATCH);
  });
}
