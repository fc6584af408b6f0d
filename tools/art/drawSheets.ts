import { createHash } from 'node:crypto';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { insets, OVERSAMPLE, type Picture, type Pictures } from '#assets/drawing/Picture';
import type { ArtPage, ArtSheet } from '../../engine/assets/ArtManifest';
import type { FrameLayout } from '../../engine/assets/SpriteFrame';
import type { Rect } from '../../engine/math/geometry';

const PAGE_SIZE = 2048;
/** Edge pixels are repeated this far around each picture, so that filtering never reads a neighbour. */
const EXTRUSION = 4;
const MARGINS = 2 * EXTRUSION;
const QUALITY = 90;

/** Premultiplied RGBA. */
interface Bitmap {
  width: number;
  height: number;
  pixels: Buffer;
}

interface Drawing {
  name: string;
  picture: Picture;
  bitmap: Bitmap;
  /** The part of the bitmap that is kept. */
  kept: Rect;
}

interface Placement {
  drawing: Drawing;
  x: number;
  y: number;
}

export type FileWriter = (file: string, content: Buffer) => void;

/** Draws one folder's pictures into its atlas and its stand-alone textures. Drawing and encoding use the thread pool. */
export async function drawSheets(
  folder: string,
  atlasName: string,
  pictures: Pictures,
  write: FileWriter,
): Promise<Record<string, ArtSheet>> {
  const drawings = await Promise.all(
    Object.entries(pictures).map(([name, picture]) =>
      draw(`${folder}/${name}`, typeof picture === 'string' ? { svg: picture } : picture),
    ),
  );
  const sheets: Record<string, ArtSheet> = {};
  for (const drawing of drawings) {
    const kind = drawing.picture.standalone;
    if (!kind) continue;
    const page = await encodePage(drawing.name, drawing.bitmap, [{ drawing, x: 0, y: 0 }], write);
    sheets[drawing.name] = { kind, pages: [page] };
  }
  const packed = drawings.filter(({ picture }) => !picture.standalone);
  if (packed.length > 0) {
    const name = `${folder}/${atlasName}`;
    const pages = pack(packed).map((placements) => encodePage(name, compose(placements), placements, write));
    sheets[name] = { kind: 'atlas', pages: await Promise.all(pages) };
  }
  return sheets;
}

async function draw(name: string, picture: Picture): Promise<Drawing> {
  const bitmap = await rasterize(picture.svg).catch((cause) =>
    Promise.reject(new Error(`${name} cannot be drawn: ${cause.message}`)),
  );
  const { width, height } = bitmap;
  const keepsWhole = picture.standalone || picture.slice || picture.overhang;
  const kept = keepsWhole ? { x: 0, y: 0, width, height } : visiblePart(bitmap);
  if (!picture.standalone && Math.max(kept.width, kept.height) > PAGE_SIZE - MARGINS) {
    throw new Error(`${name} is too large for an atlas: mark it as standalone`);
  }
  return { name, picture, bitmap, kept };
}

async function rasterize(svg: string): Promise<Bitmap> {
  const zoom = svg.includes(OVERSAMPLE) ? 2 : 1;
  const { width, height, pixels } = await renderAsync(svg, {
    font: { loadSystemFonts: false },
    fitTo: { mode: 'zoom', value: zoom },
  });
  return zoom === 1 ? { width, height, pixels } : halve({ width, height, pixels });
}

function halve(large: Bitmap): Bitmap {
  const [width, height, row] = [large.width >> 1, large.height >> 1, large.width * 4];
  const pixels = Buffer.alloc(width * height * 4);
  for (let y = 0; y < height; y++) {
    for (let byte = 0; byte < width * 4; byte++) {
      const at = 2 * y * row + 2 * byte - (byte % 4);
      const sum = large.pixels[at] + large.pixels[at + 4] + large.pixels[at + row] + large.pixels[at + row + 4];
      pixels[y * width * 4 + byte] = Math.round(sum / 4);
    }
  }
  return { width, height, pixels };
}

/** Keeps one clear pixel around what is visible, so that a trimmed edge stays soft when scaled or turned. */
function visiblePart({ width, height, pixels }: Bitmap): Rect {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[(y * width + x) * 4 + 3] === 0) continue;
      left = Math.min(left, x);
      top = Math.min(top, y);
      right = Math.max(right, x + 1);
      bottom = y + 1;
    }
  }
  if (right === 0) return { x: 0, y: 0, width: 1, height: 1 };
  const [x, y] = [Math.max(0, left - 1), Math.max(0, top - 1)];
  return { x, y, width: Math.min(width, right + 1) - x, height: Math.min(height, bottom + 1) - y };
}

/** Lays the drawings on shelves, tallest first, on pages that come out about square. */
function pack(drawings: Drawing[]): Placement[][] {
  const cells = drawings
    .map((drawing) => ({ drawing, width: drawing.kept.width + MARGINS, height: drawing.kept.height + MARGINS }))
    .sort((a, b) => b.height - a.height);
  const area = cells.reduce((sum, { width, height }) => sum + width * height, 0);
  const pageWidth = Math.min(PAGE_SIZE, Math.max(Math.sqrt(area) * 1.1, ...cells.map(({ width }) => width)));
  const pages: Placement[][] = [[]];
  let [x, y, shelfEnd] = [0, 0, 0];
  for (const { drawing, width, height } of cells) {
    if (x + width > pageWidth) [x, y] = [0, shelfEnd];
    if (y + height > PAGE_SIZE) {
      pages.push([]);
      [x, y, shelfEnd] = [0, 0, 0];
    }
    pages[pages.length - 1].push({ drawing, x: x + EXTRUSION, y: y + EXTRUSION });
    x += width;
    shelfEnd = Math.max(shelfEnd, y + height);
  }
  return pages;
}

function compose(placements: Placement[]): Bitmap {
  const width = Math.max(...placements.map(({ drawing, x }) => x + drawing.kept.width)) + EXTRUSION;
  const height = Math.max(...placements.map(({ drawing, y }) => y + drawing.kept.height)) + EXTRUSION;
  const page = { width, height, pixels: Buffer.alloc(width * height * 4) };
  for (const placement of placements) paste(page, placement);
  return page;
}

function paste(page: Bitmap, { drawing: { bitmap, kept }, x, y }: Placement): void {
  const clamp = (value: number, count: number) => Math.min(Math.max(value, 0), count - 1);
  for (let row = -EXTRUSION; row < kept.height + EXTRUSION; row++) {
    const from = (kept.y + clamp(row, kept.height)) * bitmap.width + kept.x;
    const to = (y + row) * page.width + x;
    for (let column = -EXTRUSION; column < kept.width + EXTRUSION; column++) {
      const pixel = bitmap.pixels.readUInt32LE((from + clamp(column, kept.width)) * 4);
      page.pixels.writeUInt32LE(pixel, (to + column) * 4);
    }
  }
}

async function encodePage(sheet: string, page: Bitmap, placements: Placement[], write: FileWriter): Promise<ArtPage> {
  const { width, height, pixels } = page;
  const lossless = placements.some(({ drawing: { picture } }) => picture.lossless || picture.slice);
  const quality = Math.max(...placements.map(({ drawing }) => drawing.picture.quality ?? QUALITY));
  const content = await sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } })
    .webp(lossless ? { lossless } : { quality, smartSubsample: true })
    .toBuffer();
  const hash = createHash('sha1').update(content).digest('hex').slice(0, 10);
  const file = `${sheet.split('/').slice(1).join('-')}-${hash}.webp`;
  write(file, content);
  const frames = Object.fromEntries(placements.map((placement) => [placement.drawing.name, frameOf(placement)]));
  return { file, width, height, frames };
}

function frameOf({ drawing: { picture, bitmap, kept }, x, y }: Placement): FrameLayout {
  const { left, top, right, bottom } = picture.overhang ?? insets(0);
  return {
    region: { x, y, width: kept.width, height: kept.height },
    size: { width: bitmap.width - left - right, height: bitmap.height - top - bottom },
    trimmed: { ...kept, x: kept.x - left, y: kept.y - top },
    insets: picture.slice,
  };
}
