import { baseUrl, manifest } from 'virtual:art';
import type { AssetSource } from '#engine/assets/AssetSource';
import { ModuleSource } from '#engine/assets/ModuleSource';
import { PictureSource } from '#engine/assets/PictureSource';

/** A file whose name begins with a small letter is a part that assets share, not an asset. */
export const modules = new ModuleSource({
  ...import.meta.glob(['./{scenes,prefabs,animations,audio,models,materials}/**/[A-Z]*.{ts,tsx}', '!./scenes/dev/**']),
  ...import.meta.glob('./audio/ui/tap_btn.ts'),
  ...(import.meta.env.MODE === 'production' ? {} : import.meta.glob('./scenes/dev/[A-Z]*.tsx')),
});

export const assetSources: AssetSource[] = [modules, new PictureSource(manifest, baseUrl)];
