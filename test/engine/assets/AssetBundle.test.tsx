/*
 * Checks how the engine loads prefabs, pictures and scenes by path, and what happens when
 * something is missing. A small set of modules in memory takes the place of the game's files. Most
 * tests ask for an asset, let the loading come to rest with idle(), and then look at the callback,
 * the instance or the scene that came of it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { ModuleSource } from '#engine/assets/ModuleSource';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { HeadlessHost } from '#engine/headless/HeadlessHost';
import { Color } from '#engine/math/Color';
import { Prefab } from '#engine/prefab/Prefab';
import { componentAt, nodeAt, picture } from '#engine/prefab/refs';
import { bootEngine, canvas, mount, play } from '#test/support/engine';

/**
 * Takes references to a node and a component, and a colour given as text, so that a test can see
 * what instantiation makes of each.
 */
class Wired extends Component {
  nodes: Node[] = [];
  sprite: Sprite | undefined;
  tint = Color.WHITE;
}

/**
 * Keys are file names as a module glob gives them; assets are asked for without the leading dot
 * and the extension. Icon.tsx holds two prefabs, each found by its own key in the same folder, and
 * Torn names a picture that does not exist.
 */
const files = {
  './textures/Ball.ts': new SpriteFrame(new Texture({ width: 64, height: 32 })),
  './prefabs/Card.tsx': (
    <node>
      <Wired nodes={[nodeAt('Icon')]} sprite={componentAt('Icon', Sprite)} tint="#f008" />
      <node name="Icon">
        <Sprite spriteFrame={picture('textures/Ball')} sizeMode="raw" />
      </node>
    </node>
  ),
  './prefabs/Torn.tsx': (
    <node>
      <Sprite spriteFrame={picture('textures/Missing')} />
    </node>
  ),
  './prefabs/Icon.tsx': { Icon_1: <node x={1} />, Icon_2: <node x={2} /> },
  './scenes/Next.tsx': <node />,
};

let host: HeadlessHost;

beforeEach(() => {
  // Wraps each entry as a function that imports later, the shape that a dynamic import has.
  const modules = Object.entries(files).map(([file, content]) => [file, async () => ({ default: content })]);
  host = bootEngine({}, [new ModuleSource(Object.fromEntries(modules))]);
});

it('builds instances of a prefab with their own references, pictures loaded', async () => {
  const prefab = await engine.assets.fetch('prefabs/Card', Prefab);
  // Two instances, because references resolved once for the prefab would make the second card
  // point into the first.
  for (const card of [prefab.instantiate(), prefab.instantiate()]) {
    const icon = card.require('Icon');
    const wired = card.requireComponent(Wired);
    expect(wired.nodes[0]).toBe(icon);
    expect(wired.sprite).toBe(icon.getComponent(Sprite));
    // The root has no name in its file and takes that of the asset. The raw size mode gives the
    // picture's width of 64, and the short alpha 8 becomes 0x88 = 136.
    expect([card.name, icon.width, wired.tint]).toEqual(['Card', 64, new Color(255, 0, 0, 136)]);
  }
});

it('answers later at first and inside the call from then on', async () => {
  const done = vi.fn();
  engine.assets.load('prefabs/Icon_2', Prefab, done);
  expect(done).not.toHaveBeenCalled();
  await engine.assets.idle();
  // No wait follows this call, so the second result below proves that the callback ran inside it.
  engine.assets.load('prefabs/Icon_2', Prefab, done);
  expect(done.mock.calls.map(([, prefab]) => prefab.instantiate().x)).toEqual([2, 2]);
});

// In turn: no such file, a file without that entry, and an asset of another type. Each must reach
// the callback once, as an error.
it.each(['prefabs/Nothing', 'prefabs/Icon_3', 'textures/Ball'])('reports %s as no prefab', async (path) => {
  const done = vi.fn();
  engine.assets.load(path, Prefab, done);
  await engine.assets.idle();
  expect(done).toHaveBeenCalledExactlyOnceWith(expect.any(Error));
});

it('loads a prefab whose picture is missing, and says so', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const torn = (await engine.assets.fetch('prefabs/Torn', Prefab)).instantiate();
  expect(torn.requireComponent(Sprite).spriteFrame).toBeUndefined();
  expect(error).toHaveBeenCalledOnce();
});

it('tries a remote picture again as often as asked', async () => {
  const done = vi.fn();
  engine.assets.loadRemote('https://pictures.test/a.png', 2, done);
  await play(3000);
  // The first try and two repeats make three requests, and only then is the callback told.
  expect(host.requestedImages).toHaveLength(3);
  expect(done).toHaveBeenCalledExactlyOnceWith(expect.any(Error), undefined);
});

it('replaces the scene, keeps persistent nodes, and keeps the old scene on a failure', async () => {
  const old = canvas();
  const cover = mount(<node />);
  engine.scenes.persist(cover);
  // A load that fails must leave the running scene untouched, so the old one is checked before the
  // good load replaces it.
  engine.scenes.load('Missing');
  await engine.assets.idle();
  expect(old.isValid).toBe(true);
  engine.scenes.load('Next');
  await engine.assets.idle();
  expect([old.isValid, cover.activeInHierarchy, engine.scenes.current?.name]).toEqual([false, true, 'Next']);
});

it('asks again for the picture that a loaded prefab had to do without', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Fails on its first import only; later calls give the picture.
  const ball = vi
    .fn(async () => ({ default: files['./textures/Ball.ts'] }))
    .mockRejectedValueOnce(new Error('offline'));
  const card = async () => ({ default: files['./prefabs/Card.tsx'] });
  bootEngine({}, [new ModuleSource({ './textures/Ball.ts': ball, './prefabs/Card.tsx': card })]);
  // Resolves with whatever the callback gets first, so an error here would not reject.
  const load = () => new Promise((resolve) => engine.assets.load('prefabs/Card', Prefab, resolve));
  await load();
  expect(engine.assets.get('textures/Ball')).toBeUndefined();
  // The prefab is already loaded by now, yet loading it again must retry the picture; the failure
  // must not be kept as an answer.
  await load();
  expect(engine.assets.get('textures/Ball')).toBeInstanceOf(SpriteFrame);
});
