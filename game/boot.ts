import { bootWithAssets } from '#assets/bootWithAssets';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { SceneNames } from './constants/scene/SceneNames';
import { launch } from './launch';
import { createBrowserPlatform } from './platform/browser/createBrowserPlatform';
import { installPlatform } from './platform/Platform';
import { applySettings, settings } from './platform/Settings';

const SPLASH_FADE_TIME = 250;

async function boot(): Promise<void> {
  const answer = await fetch('settings.json', { cache: 'no-cache' });
  if (!answer.ok) throw new Error(`settings.json answered ${answer.status}`);
  applySettings(await answer.json());
  installPlatform(createBrowserPlatform());
  const booted = bootWithAssets({ debug: settings.debug });
  // Asked for now, the first screen comes side by side with the fonts and texts. Its own load reports a failure.
  engine.scenes.preload(SceneNames.LOADING_SCENE);
  await booted;
  engine.events.on(EngineEvent.AFTER_UPDATE, liftSplash);
  await launch();
}

/** Waits for any picture: the loading scene's, or that of the message which says that it did not come. */
function liftSplash(): void {
  if (!engine.scenes.current?.getComponentsInChildren(Sprite).some((sprite) => sprite.enabledInHierarchy)) return;
  engine.events.off(EngineEvent.AFTER_UPDATE, liftSplash);
  const splash = document.querySelector('#splash');
  splash?.animate({ opacity: 0 }, SPLASH_FADE_TIME).finished.then(() => splash.remove());
}

boot().catch((error) => {
  console.error(error);
  document.querySelector('#failure')?.removeAttribute('hidden');
});
