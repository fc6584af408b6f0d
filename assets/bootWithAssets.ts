import { bootInPage } from '#engine/browser/bootInPage';
import type { PixiRenderer } from '#engine/renderer/PixiRenderer';
import { defaultFont } from '#engine/text/Font';
import { assetSources } from './bundle';
import { FONT_FAMILY } from './fonts/fontFamily';
import { loadFonts } from './fonts/loadFonts';

const NIGHT = '#081433';

/** Boots the engine with the game's assets, which can be loaded from the call on. Answers once text can be drawn. */
export async function bootWithAssets({ debug = false } = {}): Promise<PixiRenderer> {
  defaultFont.family = FONT_FAMILY;
  const [renderer] = await Promise.all([bootInPage({ sources: assetSources, background: NIGHT, debug }), loadFonts()]);
  return renderer;
}
