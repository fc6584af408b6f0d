/*
 * Writes small picture sources into a temporary folder, builds them for real and checks the
 * manifest, and in places the pixels of the written pages. `source` has to run before `buildArt`,
 * since the build finds its work by reading the folder. All tests but the packing one go this way,
 * and share `root` and `cache`, which are replaced before each test. An asset name such as
 * "textures/a/Dot" comes from the path below the sources folder.
 */
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { box } from '#assets/drawing/box';
import { insets, OVERSAMPLE } from '#assets/drawing/Picture';
import { svg, tag } from '#assets/drawing/svg';
import { ArtCache } from '#tools/art/ArtCache';
import { buildArt } from '#tools/art/buildArt';
import { pack } from '#tools/art/pack';

let root: string;
let cache: ArtCache;

beforeEach(() => {
  // A new folder has no build record yet, so the first build of a test finds every folder stale.
  root = mkdtempSync(join(tmpdir(), 'art-'));
  cache = new ArtCache(join(root, 'textures'), join(root, 'out'));
});
afterEach(() => rmSync(root, { recursive: true }));

/**
 * The path counts from the sources folder, and missing parents are made, so "b/deep/pictures.ts"
 * needs no preparation.
 */
function source(path: string, text: string): void {
  const file = join(root, 'textures', path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, text);
}

const square = (size: number, fill = 'red') => svg(size, size, tag('rect', { width: size, height: size, fill }));
/**
 * The pictures pass through JSON, so they must be plain data: a function in them would be lost.
 */
const exporting = (pictures: object) => `export default ${JSON.stringify(pictures)};`;

it('trims, extrudes and places pictures, and keeps the colour of half-clear pixels', async () => {
  // The dot covers x 10 to 18 and y 5 to 11. One clear pixel on each side makes that 9 to 19 and 4
  // to 12, hence a region of 10 by 8 at (9, 4).
  source('a/Dot.svg', svg(40, 30, tag('rect', { x: 10, y: 5, width: 8, height: 6, fill: 'blue' })));
  const shadows = [{ y: 6, spread: 2, color: '#000000' }];
  // The shadow reaches 2 beyond the box on each side and is moved down by 6, so it covers x -2 to
  // 22 and y 4 to 28. Together with the box, which starts at y 0, that is 24 by 28 at (-2, 0): the
  // offset may be negative, while the size stays that of the box.
  const Shadowed = box({ width: 20, height: 20, radius: 4, fill: ['#ffffff'], shadows, slice: insets(4) });
  source('a/pictures.ts', exporting({ Glass: { svg: square(4, '#ff000080'), lossless: true }, Shadowed }));
  await buildArt(cache);

  const [{ file, frames, width }] = cache.manifest().sheets['textures/a/AutoAtlas'].pages;
  expect(frames['textures/a/Dot']).toMatchObject({
    region: { width: 10, height: 8 },
    size: { width: 40, height: 30 },
    trimmed: { x: 9, y: 4 },
  });
  expect(frames['textures/a/Shadowed']).toMatchObject({
    region: { width: 24, height: 28 },
    size: { width: 20, height: 20 },
    trimmed: { x: -2, y: 0 },
    insets: insets(4),
  });
  const pixels = await sharp(join(cache.output, file)).raw().toBuffer();
  const pixel = (x: number, y: number) => [...pixels.subarray((y * width + x) * 4, (y * width + x + 1) * 4)];
  const [dot, glass] = [frames['textures/a/Dot'].region, frames['textures/a/Glass'].region];
  // The region starts with its clear pixel, so the first blue one is one further in.
  expect(pixel(dot.x + 1, dot.y + 1)).toEqual([0, 0, 255, 255]);
  // Two pixels outside the region lies the extruded edge. Red is still 255 at an alpha of 128,
  // where premultiplied colour would read 128.
  expect(pixel(glass.x - 2, glass.y - 2)).toEqual([255, 0, 0, 128]);
});

it('keeps the edge of stacked shapes soft when oversampling, at the same size', async () => {
  // The right edge at 2.5 halves a pixel. Drawn directly, eight layers of half coverage would add
  // up to nearly opaque. At double size the edge falls on a whole pixel, 5, so halving averages
  // 255 and 0 into 128, however many layers there are.
  const layers = tag('rect', { x: 1, width: 1.5, height: 2, fill: 'blue' }).repeat(8);
  const Stack = { svg: svg(4, 2, OVERSAMPLE, layers), standalone: 'texture', lossless: true };
  source('a/pictures.ts', exporting({ Stack }));
  await buildArt(cache);

  const alphas = await sharp(join(cache.output, cache.files()[0])).extractChannel('alpha').raw().toBuffer();
  expect([...alphas]).toEqual([0, 255, 128, 0, 0, 255, 128, 0]);
});

it('names atlases as their folder says, spills onto more pages and keeps stand-alone pictures apart', async () => {
  // Two squares of 1100 do not fit on one page together, so the atlas needs a second one.
  const pictures = { One: square(1100), Two: square(1100), Sky: { svg: square(16), standalone: 'texture' } };
  source('b/deep/pictures.ts', `export const atlasName = 'Big';${exporting(pictures)}`);
  await buildArt(cache);

  const { sheets } = cache.manifest();
  expect(sheets['textures/b/deep/Big'].pages).toHaveLength(2);
  expect(sheets['textures/b/deep/Sky']).toMatchObject({ kind: 'texture', pages: [{ width: 16, height: 16 }] });
});

it('keeps the size and place of a picture that is drawn in fewer pixels, in the atlas that it names', async () => {
  // At half resolution the shape covers rows 5 to 20. The clear pixel above makes that 4 to 20,
  // and below there is no room for one: 16 rows, which are 8 and 32 in design pixels. The odd
  // width tests the rounding, as half of 101 is no whole number of pixels.
  const picture = svg(101, 40, tag('rect', { x: 20, y: 10, width: 81, height: 30 }));
  source('a/pictures.ts', exporting({ Soft: { svg: picture, resolution: 0.5, atlas: 'Apart' }, Plain: square(4) }));
  await buildArt(cache);

  const { region, size, trimmed } = cache.manifest().sheets['textures/a/Apart'].pages[0].frames['textures/a/Soft'];
  expect([size, region.height, trimmed.y, trimmed.height]).toEqual([{ width: 101, height: 40 }, 16, 8, 32]);
  expect(trimmed.x + trimmed.width).toBeCloseTo(101, 1);
});

it('cuts a panorama into a sharp middle that fades into two coarse sides', async () => {
  const view = svg(600, 20, tag('rect', { width: 600, height: 20 }));
  source('a/pictures.ts', exporting({ View: { svg: view, panorama: { sharpWidth: 200 }, lossless: true } }));
  await buildArt(cache);

  // The sharp middle covers 200 to 400. Each side runs 8 pixels under it, to 208 and from 392, so
  // that something lies beneath the fade, and has half the rows.
  const [{ frames, file }] = cache.manifest().sheets['textures/a/View'].pages;
  const parts = ['Left', 'Middle', 'Right'].map((part) => frames[`textures/a/View${part}`]);
  expect(parts.map(({ trimmed, region }) => [trimmed.x, trimmed.width, region.height])).toEqual([
    [0, 208, 10],
    [200, 200, 20],
    [392, 208, 10],
  ]);
  const { x: left, y: top } = parts[1].region;
  const row = sharp(join(cache.output, file)).extract({ left, top, width: 200, height: 1 });
  const alphas = await row.extractChannel('alpha').raw().toBuffer();
  // The fade is linear over 8 pixels: 4 of 8 gives 127.5, rounded to 128. It mirrors at the right,
  // from 255 at 191 to 0 at 199.
  expect([0, 4, 8, 191, 199].map((x) => alphas[x])).toEqual([0, 128, 255, 255, 0]);
});

it('packs cells of mixed sizes closely, and none over another', () => {
  // The remainders scatter the sizes but give the same ones on every run: cell 4 is 108 by 24.
  const cells = Array.from({ length: 60 }, (_, n) => ({ width: 20 + ((n * 97) % 300), height: 20 + ((n * 61) % 240) }));
  const [page, ...more] = pack(cells);
  const overlapping = page.filter((a) =>
    page.some(
      (b) => a !== b && a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height,
    ),
  );
  expect([page.length, more, overlapping]).toEqual([60, [], []]);
  // Measures the box around the placed cells, from the page's corner, and not the whole page.
  const area =
    Math.max(...page.map(({ x, width }) => x + width)) * Math.max(...page.map(({ y, height }) => y + height));
  expect(cells.reduce((sum, { width, height }) => sum + width * height, 0) / area).toBeGreaterThan(0.85);
});

it('draws again only the folders whose files or imports changed, and clears away old files', async () => {
  source('a/One.svg', square(4));
  // `shared.ts` is neither an SVG nor a `pictures.ts`, so it makes no folder of its own and counts
  // only through this import. The cache recognises an import by its single quotes and the
  // semicolon that ends the line.
  source('b/pictures.ts', `import { picture } from '../shared';\nexport default { Two: picture };`);
  source('shared.ts', `export const picture = '${square(4)}';`);
  expect(await buildArt(cache)).toEqual(['textures/a', 'textures/b']);
  expect(cache.isFresh()).toBe(true);

  source('shared.ts', `export const picture = '${square(8)}';`);
  expect(cache.isFresh()).toBe(false);
  expect(await buildArt(cache)).toEqual(['textures/b']);

  rmSync(join(root, 'textures/a'), { recursive: true });
  // No remaining hash has changed here. The cache is stale because the record lists two folders
  // and the disk has one.
  expect(cache.isFresh()).toBe(false);
  // Nothing is drawn this time, but the build still commits, and that removes the files.
  await buildArt(cache);
  expect(readdirSync(cache.output).filter((file) => file.startsWith('a-'))).toEqual([]);
});

it('names the picture that cannot be drawn', async () => {
  source('a/Broken.svg', '<svg');
  await expect(buildArt(cache)).rejects.toThrow('textures/a/Broken');
});
