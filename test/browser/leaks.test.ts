/*
 * Shows things in the page, puts them away and checks that what they took is given back: nodes,
 * WebGL objects, measured texts and uploaded pictures. Two functions are sent into the page, where
 * they wrap methods of the WebGL context or the host to count or note what passes through. They
 * can use only their argument and the page's globals. Nodes are held through weak references,
 * which tell something only after a garbage collection.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine/core/Node';
import type { Size } from '#engine/math/geometry';
import type { Prefab } from '#engine/prefab/Prefab';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { openPreview } from './harness/open';

const WINDOW = '/test/browser/fixtures/window.tsx';
const SPACES = '/test/browser/fixtures/spaces.tsx';

type Ending = 'destroyed' | 'detached' | 'replaced';

/** Runs in the page: shows the prefab again and again, and counts the WebGL objects made and not deleted. */
function comeAndGo({ prefab, times, ending }: { prefab: Prefab; times: number; ending: Ending }) {
  const { engine } = window;
  const { gl } = engine.renderer;
  // Weak, so that the list does not itself keep the nodes alive.
  const shown: WeakRef<object>[] = [];
  const showOnce = () => {
    const node: Node = prefab.instantiate();
    if (ending === 'replaced') engine.scenes.run(node);
    else engine.scenes.current?.require('Canvas').addChild(node);
    engine.frame();
    node.walk((part) => shown.push(new WeakRef(part)));
    // The second instance pushes the first out and is not listed in `shown`. So the scene that
    // still stands at the end is not taken for one left behind.
    if (ending === 'replaced') engine.scenes.run(prefab.instantiate());
    else node[ending === 'destroyed' ? 'destroy' : 'removeFromParent']();
    engine.frame();
  };
  // The first times also make what all of them share.
  showOnce();
  showOnce();
  const objects: Record<string, number> = {};
  for (const kind of ['Texture', 'Buffer', 'VertexArray', 'Framebuffer', 'Renderbuffer', 'Program'] as const) {
    // Bound to the context, as WebGL methods throw when called without it.
    const [create, remove] = [gl[`create${kind}`].bind(gl), gl[`delete${kind}`].bind(gl)];
    objects[kind] = 0;
    Object.assign(gl, {
      [`create${kind}`]: () => {
        objects[kind]++;
        return create();
      },
      [`delete${kind}`]: (object: never) => {
        // WebGL accepts a null here and does nothing, so it must not lower the count.
        if (object) objects[kind]--;
        remove(object);
      },
    });
  }
  for (let time = 0; time < times; time++) showOnce();
  return { objects, shown };
}

test.each<[Ending, string, number]>([
  ['destroyed', WINDOW, 200],
  ['detached', WINDOW, 20],
  ['replaced', SPACES, 10],
])('what is %s leaves nothing behind', async (ending, fixture, times) => {
  const game = await openPreview(fixture, { size: { width: 90, height: 160 } });
  // Gives a handle, as a prefab cannot leave the page as plain data. The imports run in the page
  // and reach its own modules.
  const prefab = await game.page.evaluateHandle<Prefab>(
    `Promise.all([import('/engine/prefab/Prefab.ts'), import('${fixture}')]).then(([a, b]) => new a.Prefab(b.default))`,
  );
  const left = await game.page.evaluateHandle(comeAndGo, { prefab, times, ending });
  await game.frames();
  await game.page.requestGC();
  // Only numbers leave the page: the weak references are read there, and those that still have a
  // node are counted.
  const { objects, nodes } = await left.evaluate(({ objects, shown }) => ({
    objects,
    nodes: shown.filter((node) => node.deref()).length,
  }));
  expect(nodes).toBe(0);
  // A count may fall below zero, when something made in the uncounted first rounds is deleted
  // later. That is no leak, so only counts above zero matter.
  expect(Object.entries(objects).filter(([, count]) => count > 0)).toEqual([]);
});

test('of the texts that a countdown measures, the browser keeps none', async () => {
  const { page } = await openPreview(WINDOW, { size: { width: 90, height: 160 } });
  const session = await page.context().newCDPSession(page);
  const sizeAfterMore = async () => {
    await page.evaluate(async () => {
      const font = { family: 'sans-serif', size: 20, weight: 400, letterSpacing: 0 };
      for (let frame = 0; frame < 50; frame++) {
        // Random numbers make nearly every text a new one, so whatever is stored per text would
        // grow with each of the 5000.
        for (let text = 0; text < 100; text++) window.engine.host.textMeasurer.width(`${Math.random()}`, font);
        // Gives the browser a frame after each hundred texts, in which it can let go of them.
        await new Promise(requestAnimationFrame);
      }
    });
    await page.requestGC();
    return (await session.send('Runtime.getHeapUsage')).embedderHeapUsedSize;
  };
  // The first 5000 texts fill what is filled once and for all. The next 5000 may add less than
  // 1,000,000 bytes, which is 200 for each text.
  const before = await sizeAfterMore();
  expect((await sizeAfterMore()) - before).toBeLessThan(1_000_000);
});

/** Runs in the page: shows the prefab for one frame and releases it. Gives what was uploaded of the named file. */
async function showAndRelease({ path, file }: { path: string; file: string }) {
  const { engine } = window;
  const { gl } = engine.renderer;
  const uploads: WebGLTexture[] = [];
  const loadImage = engine.host.loadImage.bind(engine.host);
  let picture: Size | undefined;
  engine.host.loadImage = async (url) => {
    const loaded = await loadImage(url);
    // An upload does not tell which file it came from, so the picture is recognised by its size
    // further down.
    if (url.includes(file)) picture = loaded;
    return loaded;
  };
  for (const name of ['texImage2D', 'texSubImage2D'] as const) {
    gl[name] = (...args: unknown[]) => {
      const source = args.at(-1);
      // An image element would be decoded only now, while the page stands still.
      if (source instanceof ImageBitmap && source.width === picture?.width && source.height === picture.height)
        uploads.push(gl.getParameter(gl.TEXTURE_BINDING_2D));
      // The method comes from the prototype, as the context's own property is now this wrapper. A
      // second call in the same page thus replaces the wrapper and does not note an upload twice.
      Reflect.apply(WebGL2RenderingContext.prototype[name], gl, args);
    };
  }
  const prefab = await engine.assets.fetch<Prefab>(path);
  // Holds the prefab until the release below, which comes after the node is destroyed and a frame
  // has run.
  prefab.addRef();
  const node = prefab.instantiate();
  engine.scenes.current?.require('Canvas').addChild(node);
  engine.frame();
  node.destroy();
  engine.frame();
  engine.assets.release(prefab);
  return uploads;
}

test.each([
  [AssetsNames.ADD_FRIENDS_WINDOW, 'social-AutoAtlas'],
  [AssetsNames.DUEL_MINIGAME, 'stadium-Ball'],
])('the picture of a released %s leaves the graphics card, and comes back', async (path, file) => {
  const { page } = await openPreview(WINDOW, { size: { width: 90, height: 160 } });
  for (const _ of ['first', 'again']) {
    const uploads = await page.evaluateHandle(showAndRelease, { path, file });
    const onCard = () => uploads.evaluate((all) => all.map((texture) => window.engine.renderer.gl.isTexture(texture)));
    // One entry means that the picture was uploaded once in this round, and `false` that its
    // texture is deleted by now. In the second round an empty list would show that it did not come
    // back.
    await expect.poll(onCard).toEqual([false]);
  }
});
