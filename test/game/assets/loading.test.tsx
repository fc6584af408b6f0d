/*
 * Runs scenarios, scene loads and resource loaders against a small asset source whose answers are
 * known, including paths that are absent and one that fails at once. The setup boots a headless
 * engine, resets the shared facade, registers commands and proxies, and records the notifications
 * sent. Tests start the work, wait until the assets are idle, and then compare the order of
 * notifications with the reference counts. Those counts show who still holds an asset after
 * success, failure or replacement.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Mask } from '#engine/2d/Mask';
import { Sprite } from '#engine/2d/Sprite';
import type { AssetSource } from '#engine/assets/AssetSource';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import type { Notification } from '#engine/framework/Notification';
import type { HeadlessHost } from '#engine/headless/HeadlessHost';
import { Prefab } from '#engine/prefab/Prefab';
import { scenarioCommands } from '#game/controller/scenario/commands';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { pause, runScenario, send } from '#game/model/actions/steps';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { LoadRemoteAssetAction } from '#game/model/assets/LoadRemoteAssetAction';
import { LoadSceneAction } from '#game/model/assets/LoadSceneAction';
import { PreloadSceneAction } from '#game/model/assets/PreloadSceneAction';
import { SceneLoaderProxy } from '#game/model/assets/SceneLoaderProxy';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { advance, bootEngine, mount } from '#test/support/engine';

/**
 * Two kinds of failure are covered: a path that the source does not have, and "broken", which it
 * claims to have but which throws before any promise exists. Paths below scenes/ give prefabs, the
 * others a picture of 30 by 20.
 */
const fixtures: AssetSource = {
  has: (path) => ['a', 'b', 'default', 'broken', 'scenes/Field'].includes(path),
  load(path) {
    if (path === 'broken') throw new Error('cannot start');
    const picture = new SpriteFrame(new Texture({ width: 30, height: 20 }));
    return Promise.resolve(new Map([[path, path.startsWith('scenes/') ? new Prefab(<node name="Field" />) : picture]]));
  },
};

let host: HeadlessHost;
let sent: Notification[];

const names = () => sent.map(({ name }) => name);
/**
 * Undefined means that the asset is not loaded at all, while 0 means loaded but held by nobody.
 */
const references = (path: string) => engine.assets.get(path)?.refCount;

beforeEach(() => {
  host = bootEngine({}, [fixtures]);
  // The facade is shared by all tests, so it is emptied before commands and proxies are registered
  // and the recorder is attached.
  facade.reset();
  facade.registerCommands(scenarioCommands);
  for (const Class of [ModelActionsProxy, AssetsLoaderProxy, SceneLoaderProxy]) facade.registerProxy(new Class());
  sent = [];
  facade.spy((notification) => sent.push(notification));
  // Failed loads report to the console; the mock keeps the output quiet and lets a test check the
  // report.
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => vi.restoreAllMocks());

describe("a scenario's assets", () => {
  it.each([
    ['continueScenarioByName', 0],
    ['stopScenarioByName', 1],
  ])('are awaited, failures included, and after %s have %i references', async (ending, left) => {
    runScenario({
      name: 's',
      beforeLoad: [send('before')],
      assets: ['missing', 'a', 'broken'],
      steps: [pause('after')],
    });
    // The beforeLoad step runs at once, whereas the steps have to wait for the assets.
    expect(names()).toEqual(['before']);
    await engine.assets.idle();
    // The missing and the broken asset do not block the steps. While the scenario pauses it holds
    // one reference to the loaded asset; continuing it to its end gives that up, and stopping it
    // by name leaves it in place.
    expect([names(), references('a')]).toEqual([['before', 'after'], 1]);
    expect(console.error).toHaveBeenCalledWith('asset not found', 'missing', expect.any(Error));
    facade.sendNotification(ending, 's');
    expect(references('a')).toBe(left);
  });

  // Each list is wrapped once more, because it.each spreads the inner array into arguments.
  it.each([[['a']], [[]]])('cause no wait and leave no reference when %j are all loaded', async (assets) => {
    await engine.assets.fetch('a');
    runScenario({ assets, steps: [send('done')] });
    // Nothing is awaited after the start, so the steps must have run synchronously. The earlier
    // fetch keeps the asset loaded without counting as a reference.
    expect([names(), references('a')]).toEqual([['done'], 0]);
  });
});

describe('remote pictures', () => {
  it('are tried in order until one arrives, and a failed address never again', async () => {
    const urls = ['https://x/offer_de.png', 'https://x/offer.png', 'https://x/spare.png'];
    host.remoteImages.set(urls[1], { width: 4, height: 4 });
    for (const _ of ['first', 'again']) {
      runScenario({ steps: [new LoadRemoteAssetAction(urls, 'default'), send('done')] });
      await engine.assets.idle();
    }
    // Across both runs there are two requests: the failed first address is not tried again, the
    // second is already loaded, and the spare is never reached. The fallback stays unloaded too.
    expect([names(), host.requestedImages]).toEqual([['done', 'done'], urls.slice(0, 2)]);
    expect([BundleAssetsLoader.findLoadedRemoteAsset(urls), references('default')]).toEqual([urls[1], undefined]);
  });

  it.each([
    ['default', 1],
    [undefined, undefined],
  ])('fall back to %s', async (fallback, held) => {
    // With every address failed, the fallback is loaded and keeps a reference beyond the end of
    // the scenario. Without one the step simply finishes.
    runScenario({ steps: [new LoadRemoteAssetAction('https://x/gone.png', fallback), send('done')] });
    await engine.assets.idle();
    expect([names(), references('default')]).toEqual([['done'], held]);
  });
});

describe('a scene load', () => {
  const load = (scene: string) =>
    runScenario({ steps: [new PreloadSceneAction(scene), new LoadSceneAction(scene, 'register'), send('done')] });

  it('removes the old scene, registers the new one and then goes on', async () => {
    load('Field');
    await engine.assets.idle();
    expect(names()).toEqual(['removeCurrentScene', 'register', 'done']);
    // The notification carries the scene that is already current, so its receivers can use the
    // engine's scene and the body interchangeably.
    expect(sent[1].body).toBe(engine.scenes.current);
  });

  it('registers nothing and offers a reload when it fails', async () => {
    load('Nowhere');
    await engine.assets.idle();
    // The old scene is removed before the outcome is known. On failure the scenario still goes on
    // to its next step, and the popup is sent after that.
    expect(names()).toEqual(['removeCurrentScene', 'done', 'loadMessagePopup']);
    expect(sent[2].body).toMatchObject({ okNotification: 'applicationReload' });
  });

  it('gives way to a later one without alarming the player', async () => {
    for (const notification of ['early', 'late']) new LoadSceneAction('Field', notification).run();
    await engine.assets.idle();
    // Past the first two notifications nothing but the later load may report: no registration for
    // the earlier one and no popup about it.
    expect(names().slice(2)).toEqual(['late']);
  });
});

describe('ResourceLoader', () => {
  const mountSprite = () => mount(new Node()).addComponent(Sprite);

  it('shows a picture on sprites and masks, loads it once, and clears it', async () => {
    const [sprite, gone, mask] = [mountSprite(), mountSprite(), mount(new Node()).addComponent(Mask)];
    // The first target is undefined, which the loader has to tolerate.
    const loader = new ResourceLoader(undefined, sprite.node, gone.node, mask.node);
    loader.loadResource('a');
    loader.loadResource('a');
    // Destroyed while the load is under way, so the answer must pass this sprite by.
    gone.node.destroy();
    await engine.assets.idle();
    expect([sprite, gone, mask].map(({ spriteFrame }) => spriteFrame?.path)).toEqual(['a', undefined, 'a']);
    // Two calls and several targets still add up to one reference. The node of the mask takes on
    // the size of the picture.
    expect([references('a'), mask.node.width, mask.node.height]).toEqual([1, 30, 20]);
    loader.loadResource(undefined);
    expect(sprite.spriteFrame).toBeUndefined();
    loader.loadResource('a');
    // The picture is still loaded after being cleared, so it shows again without a wait.
    expect(sprite.spriteFrame?.path).toBe('a');
  });

  it.each([
    { path: 'missing', fallback: 'default', shown: 'default' },
    { path: 'missing', fallback: undefined, shown: undefined },
    { path: 'missing', fallback: 'broken', shown: 'a' },
    { path: 'https://x/nobody.png', fallback: 'default', shown: 'default' },
    { path: 'https://x/nobody.png', fallback: undefined, shown: undefined },
  ])('shows $shown for $path with the default $fallback', async ({ path, fallback, shown }) => {
    const sprite = mountSprite();
    // Starting from a visible picture tells a sprite that was cleared from one that was left
    // untouched. Without a default the sprite is cleared, but when the default itself fails the
    // old picture stays.
    sprite.spriteFrame = await engine.assets.fetch('a', SpriteFrame);
    const loader = new ResourceLoader(sprite.node);
    loader.setDefaultUrl(fallback);
    loader.loadResource(path, path.startsWith('https'));
    await engine.assets.idle();
    expect(sprite.spriteFrame?.path).toBe(shown);
  });

  it.each(['a', 'missing'])('drops the late answer for %s', async (slow) => {
    // Loading "b" beforehand lets the second request be answered first, so the answer for the slow
    // path comes when it is no longer wanted. Neither its picture nor its failure may touch the
    // sprite.
    await engine.assets.fetch('b');
    const sprite = mountSprite();
    const loader = new ResourceLoader(sprite.node);
    loader.loadResource(slow);
    loader.loadResource('b');
    await engine.assets.idle();
    expect(sprite.spriteFrame?.path).toBe('b');
  });

  it('fades a remote picture in', async () => {
    class FadingLoader extends ResourceLoader {
      protected override _hasFadeInAnimation = true;
    }
    const sprite = mountSprite();
    host.remoteImages.set('https://x/face.png', { width: 64, height: 48 });
    new FadingLoader(sprite.node).loadResource('https://x/face.png', true);
    await engine.assets.idle();
    // The picture is set in full size but starts invisible; half of 255 after 100 milliseconds
    // means a fade of 200.
    expect([sprite.spriteFrame?.size, sprite.node.opacity]).toEqual([{ width: 64, height: 48 }, 0]);
    advance(100);
    expect(sprite.node.opacity).toBeCloseTo(127.5);
    // One millisecond beyond the end of the fade, where the opacity must be exactly full.
    advance(101);
    expect(sprite.node.opacity).toBe(255);
  });
});
