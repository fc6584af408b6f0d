/*
 * Checks the source that serves pictures out of sheets, with a bundle and a headless host of its
 * own and no running engine. The sheets come in three kinds, which decide what a path yields. The
 * download tests drive the host's clock by hand, because waits between tries and time limits
 * depend on it.
 */
import { setImmediate } from 'node:timers/promises';
import { expect, it, vi } from 'vitest';
import { AssetBundle } from '#engine/assets/AssetBundle';
import { PictureSource } from '#engine/assets/PictureSource';
import { SpriteAtlas } from '#engine/assets/SpriteAtlas';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { HeadlessHost } from '#engine/headless/HeadlessHost';

const box = { x: 0, y: 0, width: 8, height: 8 };
/**
 * A page with a single frame. An atlas of two such pages therefore needs two images.
 */
const page = (file: string, path: string) => ({
  file,
  width: 64,
  height: 32,
  frames: { [path]: { region: box, size: box, trimmed: box } },
});

function setUp() {
  const host = new HeadlessHost();
  const source = new PictureSource(
    {
      sheets: {
        'a/Atlas': { kind: 'atlas', pages: [page('1', 'a/One'), page('2', 'a/Two')] },
        'a/Sky': { kind: 'picture', pages: [page('3', 'a/Sky')] },
        'a/Skin': { kind: 'texture', pages: [page('4', 'a/Skin')] },
      },
    },
    'art/',
  );
  return { host, bundle: new AssetBundle(host, [source]) };
}

it('fetches an atlas once for pictures asked for together, and shares them with it', async () => {
  const { host, bundle } = setUp();
  // Both requests start before either is answered, so they must share one load of the atlas: each
  // page is requested once.
  const [one, two] = await Promise.all([bundle.fetch('a/One', SpriteFrame), bundle.fetch('a/Two', SpriteFrame)]);
  expect(host.requestedImages).toEqual(['art/1', 'art/2']);
  expect(one.texture).not.toBe(two.texture);
  // Inside the atlas, a picture goes by its name without the folder, and is the same object that
  // the path gives.
  expect(bundle.get('a/Atlas', SpriteAtlas)?.getSpriteFrame('Two')).toBe(two);
});

it('gives stand-alone pictures and textures as such', async () => {
  const { bundle } = setUp();
  expect(await bundle.fetch('a/Sky')).toBeInstanceOf(SpriteFrame);
  expect(await bundle.fetch('a/Skin', Texture)).toMatchObject({ width: 64, height: 32 });
});

/** Lets the host's timers run, with the promises that they settle. */
async function wait(host: HeadlessHost, milliseconds: number): Promise<void> {
  // Goes in steps of 250 ms and lets promises settle before each. One big jump would pass by the
  // timers that a retry sets only after the failure before it has been handled.
  for (let waited = 0; waited < milliseconds; waited += 250) {
    await setImmediate();
    host.clock.advanceTo(host.clock.now() + 250);
  }
}

it.each([
  ['fails', () => Promise.reject(new Error('offline'))],
  ['never answers', () => new Promise<never>(() => {})],
])('tries again a download that %s, gives up in the end, and can be asked anew', async (_, trouble) => {
  const { host, bundle } = setUp();
  // The first two downloads go wrong and the third reaches the host's own method.
  const loadImage = vi.spyOn(host, 'loadImage').mockImplementationOnce(trouble).mockImplementationOnce(trouble);
  // The clock has to run while the fetch is pending; awaiting the fetch alone would never end, as
  // nothing else moves the time.
  const [sky] = await Promise.all([bundle.fetch('a/Sky'), wait(host, 45_000)]);
  expect(sky).toBeInstanceOf(SpriteFrame);

  loadImage.mockImplementation(trouble);
  await Promise.all([expect(bundle.fetch('a/Skin')).rejects.toThrow(), wait(host, 90_000)]);
  // With the host's own method back, a new fetch must start afresh instead of repeating the
  // earlier failure.
  loadImage.mockRestore();
  expect(await bundle.fetch('a/Skin')).toBeInstanceOf(Texture);
});
