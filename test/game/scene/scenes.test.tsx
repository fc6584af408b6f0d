/*
 * Checks scenes, windows and the loading overlay as they are placed into an assembled game. Every
 * test begins in a new empty scene with an empty record, so that only its own notifications are
 * counted. Views are handed over by notification; the tests then look at the node tree, at the
 * registered mediators and at whether input is allowed. Much of it concerns lifetimes: what ends
 * with a scene, what ends with its scenario, and what must happen only once.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { UIWindowType } from '#game/constants/ui/UIWindowType';
import { ModelAction } from '#game/model/actions/ModelAction';
import { blockInputs, hideLoadingOverlay, pause, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import { NativeSafeAreaProxy } from '#game/model/scene/NativeSafeAreaProxy';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { RegisterUIWindowVO } from '#game/model/ui/RegisterUIWindowVO';
import type { SafeAreaPlugin } from '#game/platform/PhoneBridge';
import { BackgroundScaleComponent } from '#game/view/component/BackgroundScaleComponent';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { advance, mount, tap } from '#test/support/engine';
import { assembleGame, send, type TestGame } from '#test/support/game';
import { enterEmptyScene, isAllowed } from '#test/support/scene';

/**
 * The least that can be registered: a mediator with a view on an empty node, both under the same
 * name.
 */
const windowNamed = (name: string) => new ViewLogicMediator(name, new ViewLogic(new Node(name)));

let game: TestGame;
let scene: Node;

beforeEach(async () => {
  game = assembleGame();
  scene = await enterEmptyScene();
  game.recorder.clear();
});

describe('scenes', () => {
  // The removal alone does not end the timers: one tick comes before it and one after. Only the
  // next scene's registration does, and the count stays at 2.
  it('runs the timers of the registered scene, until the next one registers', async () => {
    const ticks = () => game.recorder.only('contestMatchSegmentTimerTick').length;
    advance(1000);
    send('removeCurrentScene');
    advance(1000);
    expect(ticks()).toBe(2);
    await enterEmptyScene('loadingSceneMediator');
    advance(1000);
    expect([ticks(), facade.hasMediator('lobbySceneMediator')]).toEqual([2, false]);
  });

  it('stops the tweens with the scene, and takes no view until the next one', () => {
    const target = { x: 0 };
    new TweenViewAction(new TweenViewActionVO(target, { x: 1 })).play();
    send('removeCurrentScene');
    // Sent between two scenes, so there is nothing to take the view; it is dropped and not kept
    // for the next scene.
    send('addSceneMediator', windowNamed('late'));
    advance(500);
    // The tween has not moved its target in half a second, while the node of the removed scene
    // itself is still there.
    expect([target.x, facade.hasMediator('late'), scene.isValid]).toEqual([0, false, true]);
  });

  it.each([
    [true, true],
    [false, true],
    [true, false],
  ])('removes a view with destroyView %s and freeView %s, once', (destroyView, freeView) => {
    const mediator = windowNamed('view');
    const free = vi.spyOn(mediator.viewLogic, 'free');
    send('addSceneMediator', mediator);
    // The second removal finds nothing left and must not report the view as removed again.
    for (const _time of [1, 2]) send('removeSceneMediator', new RemoveSceneMediatorVO('view', destroyView, freeView));
    expect([!scene.find('view'), free.mock.calls.length > 0]).toEqual([destroyView, freeView]);
    expect(game.recorder.bodiesOf('uiRemoved')).toEqual(['view']);
  });

  // The canvas keeps the shape of the frame and is never smaller than 1080 × 1920: 540 × 960 is
  // doubled, 1500 × 2000 is wider and so gets the height 1920 and the width 1440, and 1080 × 2340
  // keeps its extra height.
  it.each([
    [540, 960, 1080, 1920],
    [1500, 2000, 1440, 1920],
    [1080, 2340, 1080, 2340],
  ])('fits a frame of %d × %d with a canvas of %d × %d, and a background to that', (width, height, ...expected) => {
    engine.view.setFrameSize({ width, height });
    const background = mount(
      <node width={1320} height={1920}>
        <BackgroundScaleComponent />
      </node>,
    );
    advance();
    const fitted = scene.require('Canvas');
    expect([fitted.width, fitted.height].map(Math.round)).toEqual(expected);
    // The background is 1920 high, so a canvas of 2340 needs a scale of about 1.22, and one of
    // 1920 a scale of 1.
    expect(background.scale).toBeCloseTo(expected[1] / 1920);
  });

  // Whatever the plugin does, the caller has to hear back, as it may be waiting to go on. Without
  // an answer the inset is 0.
  it.each<[string, SafeAreaPlugin | undefined, number]>([
    ['answers', { getInsets: (success) => success({ top: 44, bottom: 34 }) }, 44],
    ['fails', { getInsets: (_, failure) => failure('no') }, 0],
    ['throws', { getInsets: () => JSON.parse('{') }, 0],
    ['is missing', undefined, 0],
  ])('calls back once when the safe-area plugin %s', (_, plugin, top) => {
    const [proxy, done] = [new NativeSafeAreaProxy(), vi.fn()];
    game.platform.phone.safeArea = plugin;
    proxy.retrieveSafeAreaZone(done);
    expect([done.mock.calls.length, proxy.topSafeArea]).toEqual([1, top]);
  });
});

describe('windows', () => {
  // The children of a container that lies directly on the canvas of the current empty scene.
  const layer = (name: string) => engine.scenes.stage.require(`EmptyScene/Canvas/${name}`).children;

  it('go to their layer, and only the window layer is hidden', () => {
    send('uiRegisterWindow', windowNamed('plain'));
    // A mediator sent bare goes to the window layer; wrapped with a type it goes to the layer of
    // that type.
    send('uiRegisterWindow', new RegisterUIWindowVO(windowNamed('skip'), UIWindowType.OVERLAY));
    send('uiHideUIWindow');
    expect(layer('UIWindowContainer')).toMatchObject([{ name: 'plain', active: false }]);
    expect(layer('UIOverlayContainer')).toMatchObject([{ name: 'skip', active: true }]);
    expect(game.recorder.bodiesOf('uiCreated')).toEqual(['plain', 'skip']);
  });

  it('yield to a living holder of their name, but not to one left over from another scene', async () => {
    // Three separate mediators that share one name, so they can only be told apart by identity.
    const [first, second, third] = ['window', 'window', 'window'].map(windowNamed);
    send('uiRegisterWindow', first);
    send('uiRegisterWindow', second);
    // A single true means both that there is one window and that it is the first; the second has
    // been turned away.
    expect(layer('UIWindowContainer').map((node) => node === first.viewLogic.getNode())).toEqual([true]);
    await enterEmptyScene();
    send('uiRegisterWindow', third);
    // The holder of the name went with its scene, so the third takes its place instead of being
    // turned away.
    expect(facade.retrieveMediator('window')).toBe(third);
    expect(layer('UIWindowContainer')).toHaveLength(1);
  });
});

describe('the loading overlay', () => {
  const overlays = () => engine.scenes.current?.children.filter(({ name }) => name === 'LoadingOverlay').length;

  it('is shared, takes every touch, and goes with the first remove', () => {
    const [button, tapped] = [mount(<node x={400} y={800} width={100} height={100} />), vi.fn()];
    button.on('touchend', tapped);
    send('addLoadingOverlay');
    send('addLoadingOverlay');
    tap(button);
    // Two adds give one overlay, and the button beneath feels nothing of the tap.
    expect([overlays(), isAllowed(), tapped.mock.calls.length]).toEqual([1, false, 0]);
    // The adds are not counted, so one remove is enough and the same tap then reaches the button.
    send('removeLoadingOverlay');
    tap(button);
    expect([overlays(), isAllowed(), tapped.mock.calls.length]).toEqual([0, true, 1]);
  });

  it('stays for a block that asks for it, and goes with that block', () => {
    send('addLoadingOverlay');
    send('addBlockInputsRequest', new BlockInputsVO('joinSegment', true));
    // The block still asks for the overlay, so this remove takes back the plain request and leaves
    // the overlay standing.
    send('removeLoadingOverlay');
    expect(overlays()).toBe(1);
    send('removeBlockInputsRequest', 'joinSegment');
    expect([overlays(), isAllowed()]).toEqual([0, true]);
  });

  // However the scenario ends, its overlay has to go with it; until then nobody else may take it
  // away.
  it.each(['hides it', 'ends', 'fails', 'is stopped'])('stays for a scenario until that %s', (end) => {
    const failing = new ModelAction();
    // The overlay is shown twice, yet a single hide or the end of the scenario is enough to remove
    // it.
    const steps = [
      blockInputs('load'),
      showLoadingOverlay(),
      showLoadingOverlay(),
      end === 'fails' ? failing : pause(),
    ];
    runScenario({ name: 'load', steps: end === 'hides it' ? [...steps, hideLoadingOverlay(), pause()] : steps });
    // Another scenario shows and hides the overlay for itself, which must not touch the claim of
    // the first. The same holds for the general remove that follows.
    runScenario({ steps: [showLoadingOverlay(), hideLoadingOverlay()] });
    send('removeLoadingOverlay');
    expect([overlays(), isAllowed()]).toEqual([1, false]);
    if (end === 'fails') failing.makeCompleteCallback('lost');
    else send(end === 'is stopped' ? 'stopScenarioByName' : 'continueScenarioByName', 'load');
    // After hiding the overlay the scenario is still at its last pause, so its block remains; in
    // the other cases the scenario is over and the block has gone too.
    expect([overlays(), isAllowed()]).toEqual([0, end !== 'hides it']);
  });

  // The overlay went with the old scene without being removed by a notification. The second add
  // must notice that and not take it as still shown.
  it('shows again after a scene change has taken it along', async () => {
    send('addLoadingOverlay');
    await enterEmptyScene();
    send('addLoadingOverlay');
    expect(overlays()).toBe(1);
  });
});
