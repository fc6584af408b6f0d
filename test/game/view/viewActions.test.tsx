/*
 * Drives view actions on a game clock that moves when a test calls advance, and compares what they
 * logged with an expected order. The run helper plays an action with a callback that logs 'done',
 * while note steps and listeners write to the same log, so one array shows both what happened and
 * in which sequence. Setup assembles a new game and empties that log before each test. Tables of
 * factories put different kinds of action through the same timing, stopping and instant-completion
 * checks, and single tests cover pausing, looping, tweening, clip events and asset loading.
 */
import { Easing, Interpolation } from '@tweenjs/tween.js';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { tween } from '#engine/animation/TweenChain';
import { engine } from '#engine/core/Engine';
import { Vec3 } from '#engine/math/Vec3';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { EventDispatcher } from '#game/utils/EventDispatcher';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { AnimationViewAction } from '#game/view/vl/actions/AnimationViewAction';
import { CheckCallbackViewAction } from '#game/view/vl/actions/CheckCallbackViewAction';
import { DelayViewAction } from '#game/view/vl/actions/DelayViewAction';
import { EmptyViewAction } from '#game/view/vl/actions/EmptyViewAction';
import { LoadAssetViewAction } from '#game/view/vl/actions/LoadAssetViewAction';
import { LoadRemoteAssetViewAction } from '#game/view/vl/actions/LoadRemoteAssetViewAction';
import { LoopViewAction } from '#game/view/vl/actions/LoopViewAction';
import { MakeCallbackViewAction } from '#game/view/vl/actions/MakeCallbackViewAction';
import { PauseScenarioViewAction } from '#game/view/vl/actions/PauseScenarioViewAction';
import { RepeatViewAction } from '#game/view/vl/actions/RepeatViewAction';
import { SequenceViewAction } from '#game/view/vl/actions/SequenceViewAction';
import { SimultaneousViewAction } from '#game/view/vl/actions/SimultaneousViewAction';
import { TweenController } from '#game/view/vl/actions/TweenController';
import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { WaitEventViewAction } from '#game/view/vl/actions/WaitEventViewAction';
import { WaitForAnimationEventViewAction } from '#game/view/vl/actions/WaitForAnimationEventViewAction';
import { WaitNodeEventViewAction } from '#game/view/vl/actions/WaitNodeEventViewAction';
import { advance, bootEngine, canvas, mount, sleep } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

/**
 * Callbacks look this variable up when they fire, so assigning a new array redirects later entries
 * even from actions built earlier.
 */
let log: string[];
const note = (text: string) => new MakeCallbackViewAction(() => log.push(text));
const wait = (milliseconds: number) => new DelayViewAction(milliseconds);
const slide = (target: object, milliseconds: number) =>
  new TweenViewAction(new TweenViewActionVO(target, { x: 100 }, milliseconds));

/**
 * Returns the action it has just played, so a test can go on to stop, continue or query it in the
 * same expression.
 */
function run<Action extends ViewAction>(action: Action): Action {
  action.play(() => log.push('done'));
  return action;
}

/**
 * The clip lasts one second and moves x from 5 to 100, with events at its very start and at its
 * middle. The distinct start value 5 lets a test tell the first frame from an untouched node at 0.
 */
function animated() {
  // biome-ignore format: one track a line
  const clip = new AnimationClip('Flip', { self: { x: [[0, 5], [1, 100]] }, events: [[0, 'audio'], [0.5, 'cardFlip']] });
  const node = mount(
    <node>
      <Animation clips={[clip]} />
      <AnimationEventComponent />
    </node>,
  );
  return node.requireComponent(Animation);
}

beforeEach(() => {
  assembleGame();
  log = [];
});

describe('every step that takes time', () => {
  // The entries are built to last about 500 ms: the clip runs one second at speed 2, the
  // simultaneous pair ends with its longer member, and the repeat takes 3 × 160 = 480 ms. They are
  // factories because the clip entry mounts a node, which has to happen after the game is
  // assembled.
  const steps: [string, () => ViewAction][] = [
    ['delay', () => wait(500)],
    ['tween', () => slide({ x: 0 }, 500)],
    ['clip', () => new AnimationViewAction(animated(), undefined, 2)],
    ['sequence', () => new SequenceViewAction([new EmptyViewAction(), wait(500)])],
    ['simultaneous', () => new SimultaneousViewAction([slide({ x: 0 }, 300), wait(500)])],
    ['repeat', () => new RepeatViewAction(wait(160), 3)],
    ['time-out', () => new WaitEventViewAction(new EventDispatcher(), 'never', 500)],
  ];

  it.each(steps)('%s completes once and on time, also when played again', (_, create) => {
    const action = create();
    // The second round plays the same object, so state left over from the first completion would
    // show up as a missing, early or doubled 'done'.
    for (const _round of [1, 2]) {
      log = [];
      run(action);
      // 470 ms stays below the shortest entry, the 480 ms repeat, and the following 45 ms bring
      // the total to 515, past the longest.
      advance(470);
      expect(log).toEqual([]);
      advance(45);
      expect([log, action.isPlaying()]).toEqual([['done'], false]);
    }
  });

  it.each(steps)('%s stays silent once stopped', (_, create) => {
    const action = run(create());
    // At 400 ms the repeat is in its third lap (320 to 480), so stopping has to reach the inner
    // action that is running at that moment.
    advance(400);
    action.stop();
    advance(1000);
    expect(log).toEqual([]);
  });
});

it.each<[string, () => ViewAction]>([
  ['an empty sequence', () => new SequenceViewAction()],
  ['an empty simultaneous action', () => new SimultaneousViewAction()],
  ['no repeats', () => new RepeatViewAction(note('inner'), 0)],
  ['no delay', () => wait(0)],
  ['a failed check', () => new CheckCallbackViewAction(note('inner'), () => false)],
  ['a clip without waiting', () => new AnimationViewAction(animated(), undefined, 1, false)],
  ['a missing clip', () => new AnimationViewAction(animated(), () => 'Missing')],
])('%s completes inside play', (_, create) => {
  const action = create();
  // The complete event comes before the play callback. No time is advanced here, so the three
  // entries must be written synchronously, and an 'inner' entry would betray a zero repeat or a
  // failed check that ran its action anyway.
  for (const name of ['start', 'complete']) action.addEventListener(name, () => log.push(name));
  run(action);
  expect(log).toEqual(['start', 'complete', 'done']);
});

it.each([
  ['no clip', undefined, 2],
  ['a function that names none', () => undefined, 0.5],
])('plays the default clip when given %s', (_, clip, speed) => {
  const animation = animated();
  // Marks the default state with 0.5 beforehand. A speed of 2 then shows that the action applied
  // its own speed, while 0.5 shows that the state was left alone, which is what happens when a
  // function names no clip.
  const state = Object.assign(animation.getState() ?? {}, { speed: 0.5 });
  run(new AnimationViewAction(animation, clip, 2));
  expect([animation.isPlaying(), state.speed]).toEqual([true, speed]);
});

it('continues a pause but not a delay, and ends at a step that stops the sequence', () => {
  // The closure reads chain when the step runs, by which time the constant has been assigned.
  const halt = new MakeCallbackViewAction(() => chain.stop());
  const chain: ViewAction = new SequenceViewAction([
    wait(100),
    new PauseScenarioViewAction(),
    note('on'),
    halt,
    note('late'),
  ]);
  // This continue arrives during the 100 ms delay. It must neither end the delay nor be saved up
  // for the pause behind it, otherwise 'on' would already be logged at the first check.
  run(chain).continue();
  sleep(5000);
  advance();
  expect(log).toEqual([]);
  chain.continue();
  // Stopping from inside a step suppresses both the following step and the 'done' callback.
  expect(log).toEqual(['on']);
});

it('loops until stopped, and refuses a loop that never waits', () => {
  const error = vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  const endless = run(new LoopViewAction([note('once')]));
  const loop = run(new LoopViewAction([note('lap'), wait(1300)]));
  // Laps begin at 0, 1300 and 2600 ms, which gives three entries within 3000 ms. The fourth would
  // start at 3900 and must not come after the stop.
  advance(3000);
  loop.stop();
  advance(3000);
  expect(log).toEqual(['once', 'lap', 'lap', 'lap']);
  expect([endless.isPlaying(), error.mock.calls.length]).toEqual([false, 1]);
});

it('tweens along a Bézier path and reports the eased progress', () => {
  const [target, progress] = [{ x: 0 }, vi.fn()];
  const to = { x: [160, 0] };
  // The start value joins the path, giving the points 0, 160, 0. Halfway, quadratic easing turns
  // 0.5 into 0.25, and the curve yields 2 × 0.25 × 0.75 × 160 = 60. The caller's array must keep
  // its two entries, since it may be used for another tween.
  run(
    new TweenViewAction(
      () => new TweenViewActionVO(target, to, 1000, Easing.Quadratic.In, 1, false, Interpolation.Bezier, progress),
    ),
  );
  advance(500);
  expect([target.x, progress.mock.lastCall, to]).toEqual([60, [0.25], { x: [160, 0] }]);
});

it("stops the game's tweens apart from the engine's, and works again after a new boot", () => {
  const [game, own] = [{ x: 0 }, { x: 0 }];
  run(slide(game, 100));
  // This tween takes its duration in seconds, so 0.1 equals the 100 ms of the other one.
  tween(own).to(0.1, { x: 100 }).start();
  TweenController.stopAll();
  advance(200);
  expect([game.x, own.x, log]).toEqual([0, 100, []]);
  bootEngine();
  run(slide(game, 100));
  advance(200);
  expect([game.x, log]).toEqual([100, ['done']]);
});

it("lets a chain wait for a clip's events, the one at its very start too", () => {
  const animation = animated();
  const { eventDispatcher } = animation.node.requireComponent(AnimationEventComponent);
  eventDispatcher.addEventListener('animationEvent', ({ data }) => log.push(`[${data}]`));
  run(
    new SequenceViewAction([
      new AnimationViewAction(animation, undefined, 1, false),
      new WaitForAnimationEventViewAction(animation, 'audio'),
      note('heard'),
      new WaitNodeEventViewAction(canvas(), 'cardFlip'),
    ]),
  );
  advance(500);
  expect(log).toEqual(['heard', '[audio]', 'done', '[cardFlip]']);
});

it('poses a clip and reads its times without playing it', () => {
  const animation = animated();
  AnimationUtils.prepareComplexAnimator(animation, false);
  expect([animation.node.x, animation.isPlaying()]).toEqual([100, false]);
  expect(AnimationUtils.getAnimationFirstFramePosition(animation)).toEqual(new Vec3(5));
  // The event sits at 0.5 s, and at speed 2 that is reached after 250 ms.
  expect(AnimationUtils.getAnimationEventIntervalByName(animation, 'Flip', 2, 'cardFlip')).toBe(250);
});

it('completes its loads whatever fails, and leaves the list of addresses alone', async () => {
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  const addresses = ['https://a.test/1.png', 'https://a.test/2.png'];
  run(new LoadAssetViewAction('textures/goods/Goods_2', 'textures/missing'));
  run(new LoadRemoteAssetViewAction(addresses, 'textures/goods/Goods_3'));
  await engine.assets.idle();
  expect([log, addresses.length]).toEqual([['done', 'done'], 2]);
  // One reference each: a path that cannot be loaded must not cost its neighbour the load, nor
  // make an asset be counted twice.
  expect(['2', '3'].map((id) => engine.assets.get(`textures/goods/Goods_${id}`)?.refCount)).toEqual([1, 1]);
});
