/*
 * Turns SVG pictures into packed, encoded page files and the manifest entries that describe them.
 * Each picture is rasterized and trimmed, or cut into panorama parts, and every resulting drawing
 * carries the name of the sheet it belongs to. Drawings are then grouped by that name: a
 * standalone sheet is encoded as drawn, while an atlas is packed, composed page by page and
 * encoded. Files leave through the callback passed in; the returned record is keyed by sheet name,
 * and its frames by drawing name.
 */
import { createHash } from 'node:crypto';
import { insets, type Picture, type Pictures, toPicture } from '#assets/drawing/Picture';
import type { ArtPage, ArtSheet } from '../../engine/assets/ArtManifest';
import type { FrameLayout } from '../../engine/assets/SpriteFrame';
import type { Rect, Size } from '../../engine/math/geometry';
import { type Bitmap, rasterize, visiblePart } from './Bitmap';
import { encode } from './encode';
import { PAGE_SIZE, pack } from './pack';
import { cutPanorama } from './panorama';

/** Edge pixels are repeated this far around each picture, so that filtering never reads a neighbour. */
const EXTRUSION = 4;
/**
 * Both sides together, so a cell is 8 pixels wider and higher than the part it holds.
 */
const MARGINS = 2 * EXTRUSION;

/**
 * Drawings may share a bitmap, as the two sides of a panorama do, and differ only in the part
 * kept.
 */
interface Drawing {
  name: string;
  sheet: string;
  picture: Picture;
  bitmap: Bitmap;
  /** The part of the bitmap that is kept. */
  kept: Rect;
}

/**
 * A drawing's place on its page, in pixels: the top left of the kept part itself, inside the
 * repeated edge.
 */
interface Placement {
  drawing: Drawing;
  x: number;
  y: number;
}

type FileWriter = (file: string, content: Buffer) => void;

/** Draws one folder's pictures into its atlases and stand-alone textures. Drawing and encoding use the thread pool. */
export async function drawSheets(
  folder: string,
  atlasName: string,
  pictures: Pictures,
  write: FileWriter,
): Promise<Record<string, ArtSheet>> {
  const drawn = Object.entries(pictures).map(([name, picture]) => draw(folder, name, toPicture(picture), atlasName));
  // Waiting for all drawings first means that a picture that fails to draw or is too large stops
  // the run before any file is written.
  const drawings = (await Promise.all(drawn)).flat();
  const sheets = [...new Set(drawings.map(({ sheet }) => sheet))].map(async (name) => {
    const members = drawings.filter(({ sheet }) => sheet === name);
    return [name, await encodeSheet(name, members, write)] as const;
  });
  return Object.fromEntries(await Promise.all(sheets));
}

/**
 * Gives a list because a panorama becomes several drawings, each with a sheet of its own; any
 * other picture gives one.
 */
async function draw(folder: string, key: string, picture: Picture, atlasName: string): Promise<Drawing[]> {
  const name = `${folder}/${key}`;
  const bitmap = await rasterize(picture.svg, picture.resolution ?? 1).catch((cause) =>
    Promise.reject(new Error(`${name} cannot be drawn: ${cause.message}`)),
  );
  if (picture.panorama) {
    // The share is in design units: a sharp width of 400 in an SVG 1000 wide makes the middle 0.4
    // of the whole.
    const parts = cutPanorama(bitmap, picture.panorama.sharpWidth / designSize(picture.svg).width);
    return Object.entries(parts).map(([part, cut]) => ({ name: name + part, sheet: name, picture, ...cut }));
  }
  const { width, height } = bitmap;
  // A standalone page is the untrimmed bitmap with its frame at 0 0, so trimming here would make
  // the frame's region point at the wrong pixels.
  const keepsWhole = picture.standalone || picture.slice || picture.overhang;
  const kept = keepsWhole ? { x: 0, y: 0, width, height } : visiblePart(bitmap);
  // With margins of 8 on a page of 2048, a side of 2040 still fits and 2041 throws. For a cell
  // wider than the page, `pack` would have no width to try.
  if (!picture.standalone && Math.max(kept.width, kept.height) > PAGE_SIZE - MARGINS) {
    throw new Error(`${name} is too large for an atlas: mark it as standalone`);
  }
  const sheet = picture.standalone ? name : `${folder}/${picture.atlas ?? atlasName}`;
  return [{ name, sheet, picture, bitmap, kept }];
}

async function encodeSheet(name: string, drawings: Drawing[], write: FileWriter): Promise<ArtSheet> {
  const [drawing] = drawings;
  const kind = drawing.picture.standalone;
  if (kind) return { kind, pages: [await encodePage(name, drawing.bitmap, [{ drawing, x: 0, y: 0 }], write)] };

  const cells = drawings.map((drawing) => ({
    drawing,
    width: drawing.kept.width + MARGINS,
    height: drawing.kept.height + MARGINS,
  }));
  // `pack` places whole cells, margins included, so a cell at 0 0 has its picture at 4 4.
  const pages = pack(cells)
    .map((page) => page.map(({ drawing, x, y }) => ({ drawing, x: x + EXTRUSION, y: y + EXTRUSION })))
    .map((placements) => encodePage(name, compose(placements), placements, write));
  return { kind: 'atlas', pages: await Promise.all(pages) };
}

/**
 * The page is only as large as its content needs: if the rightmost picture starts at 4 and is 100
 * wide, the page is 108 wide. The zeroed buffer leaves the room between pictures transparent.
 */
function compose(placements: Placement[]): Bitmap {
  const width = Math.max(...placements.map(({ drawing, x }) => x + drawing.kept.width)) + EXTRUSION;
  const height = Math.max(...placements.map(({ drawing, y }) => y + drawing.kept.height)) + EXTRUSION;
  const page = { width, height, pixels: Buffer.alloc(width * height * 4) };
  for (const placement of placements) paste(page, placement);
  return page;
}

/**
 * Rows and columns run 4 pixels past the kept part on each side, and clamping makes those read the
 * nearest edge pixel: in a part 10 wide, columns -4 to -1 copy column 0, and 10 to 13 copy column
 * 9. The target must have that margin free, or a neighbour is overwritten.
 */
function paste(page: Bitmap, { drawing: { bitmap, kept }, x, y }: Placement): void {
  const clamp = (value: number, count: number) => Math.min(Math.max(value, 0), count - 1);
  for (let row = -EXTRUSION; row < kept.height + EXTRUSION; row++) {
    const from = (kept.y + clamp(row, kept.height)) * bitmap.width + kept.x;
    const to = (y + row) * page.width + x;
    for (let column = -EXTRUSION; column < kept.width + EXTRUSION; column++) {
      // Moves the four bytes of a pixel at once; reading and writing in the same byte order keeps
      // the channels in place.
      const pixel = bitmap.pixels.readUInt32LE((from + clamp(column, kept.width)) * 4);
      page.pixels.writeUInt32LE(pixel, (to + column) * 4);
    }
  }
}

async function encodePage(sheet: string, page: Bitmap, placements: Placement[], write: FileWriter): Promise<ArtPage> {
  // The encoding is chosen for the whole page: one lossless picture makes all of it lossless, and
  // otherwise the highest quality wanted by a picture applies.
  const pictures = placements.map(({ drawing }) => drawing.picture);
  const { content, ending } = await encode(page, pictures);
  const hash = createHash('sha1').update(content).digest('hex').slice(0, 10);
  // The first folder is dropped and the rest joined, so "textures/botAvatar/AutoAtlas" gives
  // "botAvatar-AutoAtlas-" and the hash. Pages of one sheet differ in the hash alone, which
  // changes with the content.
  const file = `${sheet.split('/').slice(1).join('-')}-${hash}.${ending}`;
  write(file, content);
  const frames = Object.fromEntries(placements.map((placement) => [placement.drawing.name, frameOf(placement)]));
  return { file, width: page.width, height: page.height, frames };
}

/**
 * The region is in pixels of the page, while size and trimmed part are in the picture's design
 * units, less its overhang. A left overhang of 5 with nothing trimmed therefore puts the trimmed
 * part at x -5.
 */
function frameOf({ drawing: { picture, bitmap, kept }, x, y }: Placement): FrameLayout {
  const { left, top, right, bottom } = picture.overhang ?? insets(0);
  const whole = picture.resolution || picture.panorama ? designSize(picture.svg) : bitmap;
  // For a bitmap 200 wide and a design width of 100, a kept part starting at pixel 30 starts at
  // 15. This also brings a panorama's halved sides back to the scale of its middle.
  const across = (pixels: number) => hundredths((pixels * whole.width) / bitmap.width);
  const down = (pixels: number) => hundredths((pixels * whole.height) / bitmap.height);
  return {
    region: { x, y, width: kept.width, height: kept.height },
    size: { width: whole.width - left - right, height: whole.height - top - bottom },
    trimmed: { x: across(kept.x) - left, y: down(kept.y) - top, width: across(kept.width), height: down(kept.height) },
    insets: picture.slice,
  };
}

/** Whole pixels at another resolution no longer tell it. */
function designSize(svg: string): Size {
  // The space before the name keeps `stroke-width` from passing for `width`, and `[^>]*` stays
  // within the opening tag. A missing attribute gives NaN.
  const side = (name: string) => Number(new RegExp(`<svg[^>]* ${name}="([^"]+)"`).exec(svg)?.[1]);
  return { width: side('width'), height: side('height') };
}

const hundredths = (value: number) => Math.round(value * 100) / 100;
