/*
 * Checks when the texture of an atlas is freed and what keeps it loaded. Prefabs are held by a
 * counted reference, released, and given enough time for the freeing to happen; the 'freed' event
 * and the bundle then show the outcome. The remaining tests cover loads that overlap with the
 * freeing, and scenes loaded ahead.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { Material } from '#engine/assets/Material';
import { ModuleSource } from '#engine/assets/ModuleSource';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { engine } from '#engine/core/Engine';
import type { HeadlessHost } from '#engine/headless/HeadlessHost';
import { Prefab } from '#engine/prefab/Prefab';
import { asset, picture } from '#engine/prefab/refs';
import { bootEngine, sleep } from '#test/support/engine';

/**
 * The first two share an atlas; the third needs an image of its own, which a test below holds
 * back.
 */
const [COIN, KIN, OTHER] = ['textures/goods/Goods_1', 'textures/goods/Goods_2', 'textures/DefaultAvatar'];
/**
 * Milliseconds, enough for unused atlases to be freed.
 */
const LONG = 10_000;

const showing = (...paths: string[]) => (
  <node>
    {paths.map((path) => (
      <node>
        <Sprite spriteFrame={picture(path)} />
      </node>
    ))}
  </node>
);

/**
 * Window shows the coin directly, while Dressed reaches it only through the mask texture of a
 * material.
 */
const files = {
  './prefabs/Window.tsx': showing(COIN),
  './prefabs/Neighbour.tsx': showing(KIN, OTHER),
  './scenes/Next.tsx': showing(COIN),
  './materials/Masked.ts': new Material('colorMask', { maskTexture: picture(COIN) }),
  './prefabs/Dressed.tsx': (
    <node>
      <Sprite material={asset('materials/Masked', Material)} />
    </node>
  ),
};

let host: HeadlessHost;
const freed = vi.fn();

beforeEach(() => {
  const modules = Object.entries(files).map(([file, content]) => [file, async () => ({ default: content })]);
  host = bootEngine({}, [new ModuleSource(Object.fromEntries(modules))]);
  // mockClear empties the calls of the test before and returns the mock itself. The host is the
  // owner under which the listener is removed again, as these events belong to the class and
  // outlive a boot.
  Texture.events.on('freed', freed.mockClear(), host);
});
afterEach(() => Texture.events.offOwner(host));

/**
 * Fetching alone counts no reference; the one added here is what release() takes back.
 */
async function hold(path: string): Promise<Prefab> {
  const prefab = await engine.assets.fetch(path, Prefab);
  prefab.addRef();
  return prefab;
}

it.each(['prefabs/Window', 'prefabs/Dressed'])(
  'frees the atlas of %s, and its next load waits for it',
  async (path) => {
    const prefab = await hold(path);
    const texture = engine.assets.get(COIN, SpriteFrame)?.texture;
    prefab.instantiate().destroy();
    engine.assets.release(prefab);
    sleep(LONG);
    // Looking for KIN as well shows that the atlas goes as a whole, and the single call that its
    // texture is freed once.
    expect([engine.assets.get(COIN), engine.assets.get(KIN), freed.mock.calls]).toEqual([
      undefined,
      undefined,
      [[texture]],
    ]);

    const pictures: unknown[] = [];
    // Looks for the picture inside the callback: the prefab may be reported only when its atlas is
    // back. The two images requested in all are the first load and this one.
    engine.assets.load(path, Prefab, () => pictures.push(engine.assets.get(COIN)));
    await engine.assets.idle();
    expect([pictures, host.requestedImages.length]).toEqual([[expect.any(SpriteFrame)], 2]);
  },
);

// Each case adds one thing that still needs the atlas, before the held reference is released. In
// the last, a picture fetched directly has nobody who would give it back, so it has to stay.
it.each<[string, (prefab: Prefab) => unknown]>([
  ['a second reference', (prefab) => prefab.addRef()],
  ['an instance that lives on', (prefab) => prefab.instantiate()],
  ['another prefab with a picture of the same atlas', () => hold('prefabs/Neighbour')],
  ['a load that counts no reference', () => engine.assets.fetch(KIN)],
])('keeps an atlas for %s', async (_, keep) => {
  const prefab = await hold('prefabs/Window');
  await keep(prefab);
  engine.assets.release(prefab);
  sleep(LONG);
  expect([engine.assets.get(COIN), freed.mock.calls]).toEqual([expect.any(SpriteFrame), []]);
});

it('frees nothing under a load that has found it loaded', async () => {
  // From here on nothing holds the atlas, and it is due to be freed.
  engine.assets.release(await hold('prefabs/Window'));
  let arrive = () => {};
  const slow = vi.spyOn(host, 'loadImage').mockReturnValue(
    new Promise((resolve) => {
      arrive = () => resolve({ width: 1, height: 1 });
    }),
  );
  // Neighbour finds KIN loaded but must wait for the other picture. During that wait it has no
  // reference yet, so the load itself has to protect the atlas.
  const loading = hold('prefabs/Neighbour');
  await vi.waitFor(() => expect(slow).toHaveBeenCalled());
  sleep(LONG);
  arrive();
  // Only after this has hold() added its reference, which must keep the atlas through the second
  // sleep.
  await loading;
  sleep(LONG);
  expect(engine.assets.get(KIN)).toBeDefined();
});

it('leaves the pictures of a preloaded scene for its load, which waits for them', async () => {
  engine.scenes.preload('Next');
  await engine.assets.idle();
  // Preloading brings the scene's prefab but requests no image, as pictures without a user could
  // be freed again before the scene starts.
  expect([engine.assets.get('scenes/Next'), host.requestedImages]).toEqual([expect.any(Prefab), []]);
  engine.scenes.load('Next');
  await engine.assets.idle();
  expect(engine.scenes.current?.getComponentsInChildren(Sprite)[0].spriteFrame?.path).toBe(COIN);
});
