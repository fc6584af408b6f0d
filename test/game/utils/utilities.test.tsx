/*
 * Covers the small helpers for lists, chance, vectors, nodes, waiting events and the clipboard,
 * mostly at their edges. Each test gets a newly booted host, and those about chance replace its
 * random source with a fixed number, which makes the draw predictable. Time passes only through
 * sleep, so the time-outs of the queue can be stepped over exactly.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Node } from '#engine/core/Node';
import type { HeadlessHost } from '#engine/headless/HeadlessHost';
import { Vec3 } from '#engine/math/Vec3';
import { Prefab } from '#engine/prefab/Prefab';
import { Label } from '#engine/text/Label';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { ClipboardUtils } from '#game/utils/ClipboardUtils';
import { EventsQueue } from '#game/utils/EventsQueue';
import { MathUtils } from '#game/utils/MathUtils';
import { NodePool } from '#game/utils/NodePool';
import { NodeUtils } from '#game/utils/NodeUtils';
import { RandomSeeded } from '#game/utils/RandomSeeded';
import { RandomUtils } from '#game/utils/RandomUtils';
import { VectorUtils } from '#game/utils/VectorUtils';
import { bootEngine, mount, sleep } from '#test/support/engine';
import { prepareDevice } from '#test/support/game';

/**
 * The greatest number below 1, and so the highest value that a random source from 0 up to but not
 * including 1 can give.
 */
const ALMOST_ONE = 1 - 2 ** -53;

let host: HeadlessHost;

/**
 * Rotations go through sines and cosines, so their results are compared with a little room for
 * rounding.
 */
const near = (x: number, y: number, z: number) => ({
  x: expect.closeTo(x),
  y: expect.closeTo(y),
  z: expect.closeTo(z),
});

beforeEach(() => {
  host = bootEngine();
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

describe('lists and numbers', () => {
  // The first of equal values wins. A list of negative numbers still has a greatest one, which a
  // search starting from 0 would miss.
  it.each([
    [[0, 3, 3], 1],
    [[-2, -1], 1],
    [[], undefined],
  ])('the greatest of %j is at %s', (values, index) => {
    const records = values.map((value, index) => ({ value, index }));
    expect(ArrayUtils.getMaxBy(records, 'value')?.index).toBe(index);
  });

  // With six orders and 100 shuffles, missing one by chance is very unlikely if all are equally
  // likely.
  it('a shuffle reaches every order', () => {
    const orders = Array.from({ length: 100 }, () => ArrayUtils.shuffle([...'abc']).join(''));
    expect([...new Set(orders)].sort()).toEqual(['abc', 'acb', 'bac', 'bca', 'cab', 'cba']);
  });

  it('the lower bound wins when bounds cross', () => {
    // The bounds are 0 and 1 unless given. In the last call the lower bound 5 lies above the upper
    // bound 1, and 5 is returned.
    expect([MathUtils.clamp(1.5), MathUtils.clamp(-0.2), MathUtils.clamp(3, 5, 1)]).toEqual([1, 0, 5]);
  });

  // The opposite direction counts as well, and the tolerance includes its limit. For -178, which
  // is 182, the opposite of 359 is 179, exactly 3 away. Angles also meet across 0: 359 and 1 are 2
  // apart.
  it.each([
    [190, 10, 15, true],
    [30, 10, 15, false],
    [359, 1, 5, true],
    [-178, 359, 3, true],
  ])('%i is within sight of %i ± %i: %s', (angle, center, tolerance, visible) => {
    expect(MathUtils.validateAngleVisibility(angle, center, tolerance)).toBe(visible);
  });
});

describe('chance', () => {
  // The random number is scaled by the total weight. With 1 and 3, a draw of 0.25 gives 1, which
  // still belongs to the first item, and 0.26 gives 1.04, which falls to the second. When all
  // weights are 0 the first item is taken, and an empty list gives undefined.
  it.each([
    [[0, 0], 0.9, 0],
    [[1, 3], 0.25, 0],
    [[1, 3], 0.26, 1],
    [[0.4, 0.8, 0.3], ALMOST_ONE, 2],
    [[], 0.5, undefined],
  ])('the weights %j at %d pick %s', (weights, random, index) => {
    host.random = () => random;
    expect(RandomUtils.getRandomItemByWeight(weights.map((weight, index) => ({ weight, index })))?.index).toBe(index);
  });

  it.each([
    [0, 3, ['a', 'b', 'c']],
    [ALMOST_ONE, 5, ['c', 'b', 'a']],
  ])('stays within its bounds at %d', (random, number, drawn) => {
    host.random = () => random;
    // Frozen, so a helper that drew by changing the caller's list would throw. Asking for five of
    // three items gives each of them once.
    const list = Object.freeze(['a', 'b', 'c']);
    expect([RandomUtils.getRandomNumber(3, 5), RandomUtils.getRandomUniqueItems(list, 5)]).toEqual([number, drawn]);
    // Runs at both ends of the random range, so a chance of 0 must fail even for a draw of 0, and
    // a chance of 1 must succeed for the highest draw.
    expect([RandomUtils.chance(0), RandomUtils.chance(1)]).toEqual([false, true]);
  });

  // The first number is the seed multiplied twice by 16807, modulo 2147483647. A state of 0 would
  // stay 0 for good, so 0, 2147483647 and -2147483646 all start from 2147483646 instead, which
  // acts as -1. The seed -1 acts as -2 in the same way.
  it.each([
    [1, 16807 ** 2],
    [0, 2147483647 - 16807 ** 2],
    [2147483647, 2147483647 - 16807 ** 2],
    [-2147483646, 2147483647 - 16807 ** 2],
    [-1, 2147483647 - 2 * 16807 ** 2],
  ])('the seed %i first gives %i', (seed, first) => {
    expect(new RandomSeeded(seed).getNext()).toBe(first);
  });
});

describe('vectors', () => {
  it.each([
    [20, 130, -35],
    [-100, -10, 60],
    [0, 40, 90],
  ])('a rotation of %i, %i, %i is found again below a turned and scaled parent', (x, y, z) => {
    const [parent, child] = [new Node(), new Node()];
    // The parent is turned, stretched and moved at once, and none of this may leak into the
    // rotation found for the child.
    Object.assign(parent, { eulerAngles: new Vec3(15, -70, 25), scaleX: 3, x: 50 });
    parent.addChild(child);
    child.eulerAngles = new Vec3(x, y, z);
    expect(VectorUtils.rotationToWorldToLocal(child, parent)).toEqual(near(x, y, z));

    // Different Euler angles can describe one rotation, so the world rotation is judged by where
    // it takes a point. The twin has no parent, scale or offset, which leaves the rotation alone.
    const twin = Object.assign(new Node(), { eulerAngles: VectorUtils.getNodeWorldRotation(child) });
    const turned = VectorUtils.transformToWorldRotation(child, new Vec3(1, 2, 3));
    expect(twin.toWorld(new Vec3(1, 2, 3))).toEqual(near(turned.x, turned.y, turned.z));
  });

  it('turn and measure', () => {
    // A quarter turn in the plane of x and z takes (1, 2) to (-2, 1) and leaves the height at 5.
    expect(VectorUtils.rotateVector3ByAngleInXoZ(new Vec3(1, 5, 2), Math.PI / 2)).toEqual(near(-2, 5, 1));
    // Only x and z count: the step is 3 along x and 0 along z, so the angle is 90 whatever the
    // height.
    expect(VectorUtils.getLookAtAngle(new Vec3(1, 0, 1), new Vec3(4, 9, 1))).toBeCloseTo(90);
    // For equal vectors rounding can push the cosine just above 1, where the arc cosine is NaN.
    // The result has to be 0 all the same.
    expect(VectorUtils.getAngle(new Vec3(1, 1, 1), new Vec3(1, 1, 1))).toBeCloseTo(0);
    // Each angle is moved by full turns to within 180 degrees of its reference: 350 near 10
    // becomes -10, and -170 near 20 becomes 190.
    expect(VectorUtils.normalizeRotation(new Vec3(350, -170, 179), new Vec3(10, 20, 0))).toEqual(near(-10, 190, 179));
  });

  // The longer axis decides, and a negative y is down. All four directions are tried, so a
  // diagonal with equal sides must match none of them.
  it.each([
    [5, 2, 'swipeRight'],
    [-5, 2, 'swipeLeft'],
    [1, -3, 'swipeDown'],
    [2, 2, ''],
  ])('the swipe %i, %i goes %j', (x, y, expected) => {
    const directions = ['swipeUp', 'swipeDown', 'swipeLeft', 'swipeRight'] as const;
    expect(directions.filter((name) => VectorUtils.compareDirection({ x, y }, VectorUtils[name]())).join()).toBe(
      expected,
    );
  });
});

describe('nodes', () => {
  const tree = (
    <node name="Panel">
      <node name="Button">
        <node name="Icon" />
      </node>
    </node>
  );

  it('are walked and named', () => {
    const panel = mount(tree);
    const visited: string[] = [];
    // With false as the last argument, children are visited before their parent.
    NodeUtils.visitNode(panel, ({ name }) => visited.push(name), false);
    expect(visited).toEqual(['Button', 'Icon', 'Panel']);
    expect(NodeUtils.getNodePath(panel.require('Button'))).toBe('Canvas/Panel/Button/');
  });

  it('shrink a label only while it is too wide', () => {
    const label = new Node().addComponent(Label, { string: 'A VERY LONG TEAM NAME' });
    NodeUtils.updateLabelOverflowSize(label, 100);
    expect([label.overflow, label.node.width]).toEqual(['shrink', 100]);
    label.string = 'FC';
    // The same call has to undo the shrinking: the short text gets its natural width back in place
    // of the fixed 100.
    NodeUtils.updateLabelOverflowSize(label, 100);
    expect([label.overflow, label.node.width < 100]).toEqual(['none', true]);
  });

  it('come from a pool, which makes more when it runs out', () => {
    const pool = new NodePool(new Prefab(tree), 1);
    // The pool starts with one node, so the second has to be made from the prefab. Its size counts
    // only the nodes waiting to be taken.
    const [first, second] = [pool.get(), pool.get()];
    expect([first === second, second.name, pool.size()]).toEqual([false, 'Panel', 0]);
    pool.put(first);
    expect(pool.get()).toBe(first);
  });
});

describe('EventsQueue', () => {
  let queue: EventsQueue;
  let heard: string[];
  const waitFor = (name: string, timeout?: number) =>
    queue.addCallback(name, { callback: () => heard.push(name) }, timeout);

  beforeEach(() => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    heard = [];
    queue = new EventsQueue();
    queue.addEventListener('timeout', () => heard.push('timeout'));
  });

  // Two triggers before anyone waits are remembered as one, so the first wait is met at once and
  // the second stays open. The next trigger meets it, and after 100 ms there is neither a time-out
  // nor a queued event.
  it('counts early triggers once, and cancels the time-out of a wait that is met', () => {
    queue.triggerEvent('a');
    queue.triggerEvent('a');
    waitFor('a', 100);
    waitFor('a', 100);
    expect(heard).toEqual(['a']);
    queue.triggerEvent('a');
    sleep(100);
    expect([heard, queue.shiftEvent()]).toEqual([['a', 'a'], undefined]);
  });

  it('leaves a wait that has run out to the listener, and forgets all on clear', () => {
    waitFor('a', 100);
    waitFor('b', 200);
    queue.triggerEvent('c');
    sleep(100);
    // A wait that has run out is still there: shiftEvent gives its name, and only triggering that
    // name runs the callback.
    queue.triggerEvent(queue.shiftEvent() ?? '');
    // Forgets both the open wait for "b", with its time-out, and the early trigger of "c", so
    // nothing below is heard.
    queue.clear();
    queue.triggerEvent('b');
    waitFor('c');
    sleep(200);
    expect(heard).toEqual(['timeout', 'a']);
  });
});

it("copies through the phone's plugin, else through the web view, whose refusal is dropped", () => {
  const { phone } = prepareDevice().platform;
  const offered: string[] = [];
  // Notes the text and then refuses. The refusal has to be caught inside the helper, as an
  // unhandled rejection would fail the test run.
  const writeText = (text: string) => Promise.reject(offered.push(text));
  vi.stubGlobal('navigator', { clipboard: { writeText } });
  ClipboardUtils.write('plugin');
  phone.clipboard = undefined;
  ClipboardUtils.write('web view');
  // With neither the plugin nor a web clipboard, the call must pass without throwing.
  vi.stubGlobal('navigator', {});
  ClipboardUtils.write('nowhere');
  expect([phone.copied, offered]).toEqual([['plugin'], ['web view']]);
});
