// biome-ignore lint/style/noRestrictedImports: the one place where the game is handed its assets
import { bootWithAssets } from '#assets/bootWithAssets';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { facade } from '#engine/framework/Facade';
import { NoWebGLError } from '#engine/renderer/NoWebGLError';
import { ApplicationNotifications } from './constants/application/ApplicationNotifications';
import { SceneNames } from './constants/scene/SceneNames';
import { launch } from './launch';
import { createBrowserPlatform } from './platform/browser/createBrowserPlatform';
import { showsAvif } from './platform/browser/showsAvif';
import { installPlatform, type Platform } from './platform/Platform';
import { applySettings, settings } from './platform/Settings';

declare global {
  interface Window {
    /** Set by a phone shell before the game's script runs. */
    shellPorts?: Partial<Platform>;
    /** The page's own. Of several reasons it tells the first. */
    tellFailure(reason: 'offline' | 'no-webgl' | 'too-old'): void;
  }
}

const SPLASH_FADE_TIME = 250;

async function boot(): Promise<void> {
  const answer = await fetch('settings.json', { cache: 'no-cache' });
  if (!answer.ok) throw new Error(`settings.json answered ${answer.status}`);
  applySettings(await answer.json());
  installPlatform(createBrowserPlatform(window.shellPorts));
  const booted = bootWithAssets({ debug: settings.debug });
  // Asked for now, the first screen comes side by side with the fonts and texts. Its own load reports a failure.
  engine.assets.load(`scenes/${SceneNames.LOADING_SCENE}`, undefined, () => {});
  await booted;
  engine.events.on(EngineEvent.AFTER_UPDATE, liftSplash);
  await launch();
}

/** Waits for any picture: the loading scene's, or that of the message which says that it did not come. */
function liftSplash(): void {
  if (!engine.scenes.current?.getComponentsInChildren(Sprite).some((sprite) => sprite.enabledInHierarchy)) return;
  engine.events.off(EngineEvent.AFTER_UPDATE, liftSplash);
  document.querySelector('#failure')?.remove();
  const splash = document.querySelector('#splash');
  splash?.animate({ opacity: 0 }, SPLASH_FADE_TIME).finished.then(() => splash.remove());
}

/** Until 2026 Chrome never asked again for a script that had failed to arrive, so starting over takes a new page. */
function reloadWithPage(): void {
  facade.spy(({ name }) => {
    // Without a connection there is no new page either, and the game at least says so again.
    if (name === ApplicationNotifications.RELOAD_APPLICATION && navigator.onLine) location.reload();
  });
}

window.addEventListener('vite:preloadError', reloadWithPage, { once: true });

async function start(): Promise<void> {
  try {
    if (await showsAvif()) await boot();
    else window.tellFailure('too-old');
  } catch (error) {
    console.error(error);
    window.tellFailure(error instanceof NoWebGLError ? 'no-webgl' : 'offline');
  }
}

// The page may have found already that this browser is too old. An error in somebody else's script keeps nobody out.
if (document.querySelector('#too-old[hidden]')) start();
