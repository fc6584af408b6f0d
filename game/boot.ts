import { bootWithAssets } from '#assets/bootWithAssets';
import { launch } from './launch';
import { createBrowserPlatform } from './platform/browser/createBrowserPlatform';
import { installPlatform } from './platform/Platform';
import { applySettings, settings } from './platform/Settings';

async function boot(): Promise<void> {
  const answer = await fetch('settings.json', { cache: 'no-cache' });
  if (!answer.ok) throw new Error(`settings.json answered ${answer.status}`);
  applySettings(await answer.json());
  installPlatform(createBrowserPlatform());
  await bootWithAssets({ debug: settings.debug });
  await launch();
}

boot().catch((error) => {
  console.error(error);
  document.querySelector('#failure')?.removeAttribute('hidden');
});
