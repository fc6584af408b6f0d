/*
 * Lays finished screenshots out as a small web page and photographs that page, so that the browser
 * does the scaling and wrapping.
 */
import type { Page } from 'playwright-core';

export interface Shot {
  readonly caption: string;
  readonly png: Buffer;
}

const STYLE = `
  body { margin: 0; background: #050a18 }
  main { display: flex; flex-wrap: wrap; align-items: flex-start; gap: 16px; padding: 16px }
  figure { margin: 0; color: #bcd3ff; font: 16px sans-serif }
  img { display: block; max-width: 430px; max-height: 765px; margin-top: 4px }`;

/** Many pictures on one, each under its caption. */
export async function contactSheet(page: Page, shots: readonly Shot[]): Promise<Buffer> {
  const figures = shots.map(
    ({ caption, png }) => `<figure>${caption}<img src="data:image/png;base64,${png.toString('base64')}"></figure>`,
  );
  // Four pictures fit a row: 4 * 430, three gaps of 16 and 32 of padding make 1800. The height is
  // only a start, as the full-page screenshot takes in whatever lies below.
  await page.setViewportSize({ width: 1800, height: 100 });
  await page.setContent(`<style>${STYLE}</style><main>${figures.join('')}</main>`);
  return page.screenshot({ fullPage: true });
}
