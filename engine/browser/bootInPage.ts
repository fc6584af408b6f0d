import type { AssetSource } from '../assets/AssetSource';
import { engine } from '../core/Engine';
import { facade } from '../framework/Facade';
import { Color } from '../math/Color';
import { PixiRenderer } from '../renderer/PixiRenderer';
import { BrowserHost } from './BrowserHost';
import { forwardErrors } from './forwardErrors';
import { forwardInput } from './forwardInput';
import { keepHeightWhileTyping, watchPresses } from './phoneKeyboard';
import { runFrames } from './runFrames';
import { watchContext } from './watchContext';

interface PageOptions {
  readonly sources: readonly AssetSource[];
  /** Shows where nothing is drawn. */
  readonly background: string;
  /** Puts the engine and the facade on `window`, for the console and the browser tests, in a production build too. */
  readonly debug?: boolean;
}

/** Boots the engine on the page's canvas, whose size is the page's business, and starts the frames. */
export async function bootInPage({ sources, background, debug }: PageOptions): Promise<PixiRenderer> {
  const canvas = document.querySelector('canvas');
  if (!canvas) throw new Error('The page has no canvas');
  engine.boot(new BrowserHost(canvas), sources);
  const renderer = await PixiRenderer.create(canvas, Color.fromHex(background));
  engine.renderer = renderer;
  forwardInput(canvas);
  watchPresses();
  watchContext(canvas, renderer.gl);
  forwardErrors();
  followScreen(canvas);
  runFrames(() => engine.frame());
  if (debug || import.meta.env.MODE !== 'production') Object.assign(window, { engine, facade });
  return renderer;
}

function followScreen(canvas: HTMLCanvasElement): void {
  if (engine.host.device.os === 'android') keepHeightWhileTyping();
  new ResizeObserver(() =>
    engine.view.setFrameSize({ width: canvas.clientWidth, height: canvas.clientHeight }),
  ).observe(canvas);
  // The pixel ratio can change while the size stays, and a page out of sight may have been robbed of its picture.
  window.addEventListener('resize', () => engine.requestRender());
  document.addEventListener('visibilitychange', () => engine.requestRender());
}
