import { bootInPage } from '#engine/browser/bootInPage';
import type { PixiRenderer } from '#engine/renderer/PixiRenderer';
import { defaultFont } from '#engine/text/Font';
import { assetSources } from './bundle';
import { FONT_FAMILY } from './fonts/fontFamily';
import { loadFonts } from './fonts/loadFonts';

const NIGHT = '#081433';

/** Boots the engine in the page with the game's assets, and answers once text can be measured in the game's fonts. */
export async function bootWithAssets({ debug = false } = {}): Promise<PixiRenderer> {
  defaultFont.family = FONT_FAMILY;
  const [renderer] = await Promise.all([bootInPage({ sources: assetSources, background: NIGHT, debug }), loadFonts()]);
  return renderer;
}
