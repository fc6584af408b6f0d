import type { Browser, Page } from 'playwright-core';
import { build } from 'vite';
import { Backend, type BackendOptions, type Site } from '#server/Backend';
import { StaticFiles } from '#server/http/StaticFiles';
import { readImage } from '../art/readImage';
import { ISOLATED } from '../picture/devServer';
import { watchErrors } from '../picture/watchErrors';
import { expectVeteran } from './veteran';

const PROBE = '.cache/bench-probe/probe.iife.js';
/** The game asks the image store for pictures that it need not have, and falls back on its own. */
const MISSING_IMAGE = /404.*\/images\//;

let probeBuilt: Promise<unknown> | undefined;

const buildProbe = () =>
  build({
    configFile: false,
    logLevel: 'warn',
    build: {
      outDir: '.cache/bench-probe',
      minify: false,
      lib: { entry: 'tools/bench/game/install.ts', formats: ['iife'], name: 'benchProbe', fileName: 'probe' },
    },
  });

function isolatedSite(dist: string): Site {
  const files = new StaticFiles(dist);
  return {
    serve: (request, response, path) => files.serve(request, response.setHeaders(new Headers(ISOLATED)), path),
  };
}

export type GameOptions = BackendOptions & { dist: string };

/**
 * The built game in a page, against a back-end of its own. The time of both passes only while the page's `probe`
 * plays (`game/Probe.ts`).
 */
export class PlayedGame {
  private readonly errors: string[] = [];

  private constructor(
    readonly page: Page,
    readonly backend: Backend,
  ) {
    watchErrors(page, (message) => MISSING_IMAGE.test(message) || this.errors.push(message));
  }

  /** Opens the game, hands it over at its login screen, and closes it afterwards. An error in the page fails the run. */
  static async play<T>(browser: Browser, options: GameOptions, use: (game: PlayedGame) => Promise<T>): Promise<T> {
    let date = Date.now();
    const backend = await Backend.start({
      readImage,
      settings: { debug: true },
      record: false,
      clock: () => date,
      createSite: async () => isolatedSite(options.dist),
      ...options,
    });
    expectVeteran(backend);
    const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
    const game = new PlayedGame(page, backend);
    try {
      await page.exposeFunction('moveWorld', (to: number) => {
        date = to;
        backend.world.update();
      });
      await game.open();
      const result = await use(game);
      if (game.errors.length > 0) throw new Error(`The game failed:\n${game.errors.join('\n')}`);
      return result;
    } finally {
      await Promise.all([page.close(), backend.stop()]);
    }
  }

  enterLobby(): Promise<void> {
    return this.page.evaluate(() => window.probe.pilot.enterLobby());
  }

  /** From the lobby. */
  enterMatch(): Promise<void> {
    return this.page.evaluate(() => window.probe.pilot.enterMatch());
  }

  private async open(): Promise<void> {
    const { page, backend } = this;
    probeBuilt ??= buildProbe();
    await probeBuilt;
    await page.addInitScript({ path: PROBE });
    await page.goto(backend.url);
    await page.waitForFunction(() => 'probe' in window);
    // The pilot's taps go straight to the engine, and a page stays silent until a real gesture.
    await page.keyboard.press('Space');
    await page.evaluate(() => window.probe.pilot.reachLogin());
  }
}
