/*
 * Exercises nodes, their components and the clock, mostly in an engine that is booted afresh for
 * each test and moved on by `advance`. Hooks and listeners write to the shared `log`, so many
 * tests check the order of calls by comparing it as a whole. The tests of space compare rounded
 * coordinates instead.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Canvas } from '#engine/2d/Canvas';
import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { Node } from '#engine/core/Node';
import { NodeEvent } from '#engine/core/NodeEvent';
import { NodePool } from '#engine/core/NodePool';
import { SystemClock } from '#engine/core/SystemClock';
import type { Point } from '#engine/math/geometry';
import { advance, bootEngine, canvas, mount } from '#test/support/engine';

let log: string[];

class Probe extends Component {
  private note = (hook: string) => log.push(`${this.node.name} ${hook}`);
  protected override onLoad = () => this.note('load');
  protected override onEnable = () => this.note('enable');
  protected override start = () => this.note('start');
  override update = () => this.note('update');
  protected override onDisable = () => this.note('disable');
  protected override onDestroy = () => this.note('destroy');
}

/**
 * Adding 0 turns -0 into 0, since `toEqual` tells them apart. Rounding to thousandths hides the
 * floating-point error of turns.
 */
const rounded = ({ x, y, z = 0 }: Point) => [x, y, z].map((value) => Math.round(value * 1000) / 1000 + 0);
const names = (node: Node) => node.children.map(({ name }) => name).join('');

beforeEach(() => {
  bootEngine();
  log = [];
});

describe('spaces', () => {
  const turned = () =>
    mount(
      <node x={100} angle={90} scaleX={-2}>
        <node name="Child" x={10} width={40} height={20} anchorX={0} />
      </node>,
    ).require('Child');

  it('converts through a turned and mirrored parent', () => {
    const child = turned();
    // The canvas has its centre at (540, 960), so the parent stands at (640, 960). The point (0,
    // 5) is (10, 5) in the parent, (-20, 5) after the scale and (-5, -20) after the quarter turn,
    // hence (635, 940).
    expect(rounded(child.toWorld({ x: 0, y: 5 }))).toEqual([635, 940, 0]);
    expect(rounded(child.toLocal({ x: 635, y: 940 }))).toEqual([0, 5, 0]);
    // With anchorX 0 the child spans 10 to 50 along the parent's x. Doubled, mirrored and turned,
    // that runs from y 940 down to 860, so the box is 80 high and 20 wide.
    expect(Object.values(child.worldBox).map(Math.round)).toEqual([630, 860, 20, 80]);
    expect(child.worldScale.x).toBe(-2);
  });

  it('keeps its place, size and angle on screen across a change of parent', () => {
    const child = turned();
    const corner = () => rounded(child.toWorld({ x: 30, y: 10 }));
    const before = corner();
    child.reparent(canvas());
    expect(corner()).toEqual(before);
    expect(rounded(child.worldPosition)).toEqual([640, 940, 0]);
  });

  it('pitches in the frame that the yaw has turned', () => {
    const node = Object.assign(new Node(), { angleX: 90, angleY: 90 });
    // Pitch takes the y axis to z, then yaw takes z to x. In the other order the result would be
    // [0, 0, 1].
    expect(rounded(node.toWorld({ x: 0, y: 1 }))).toEqual([1, 0, 0]);
    expect(rounded(node.toWorld({ x: 1, y: 0 }))).toEqual([0, 0, -1]);
  });

  it('fits the canvas before anyone hears of a resize', () => {
    canvas().requireComponent(Canvas).setFit(true, false);
    engine.events.on(EngineEvent.CANVAS_RESIZE, () => log.push(`${canvas().width} x ${canvas().height}`));
    engine.view.setFrameSize({ width: 540, height: 1170 });
    // The width stays 1080, two units to a frame pixel, so 1170 pixels give a height of 2340. The
    // listener reads the canvas itself, so a fit made after the event would show here.
    expect(log).toEqual(['1080 x 2340']);
    // Frame y runs down from the top edge while world y runs up, so y 0 becomes 2340.
    expect(rounded(engine.view.frameToWorld({ x: 270, y: 0 }))).toEqual([540, 2340, 0]);
  });
});

describe('the tree', () => {
  it('orders children', () => {
    const parent = new Node();
    const [a, b, c, d] = [...'abcd'].map((name) => new Node(name));
    for (const child of [a, b, c]) parent.addChild(child);
    parent.insertChild(d, 1);
    // The order was a, d, b, c; index -1 means the last place.
    a.setSiblingIndex(-1);
    expect(names(parent)).toBe('dbca');
    expect(a.find('../c')).toBe(c);
    expect(parent.find('a/missing/deeper')).toBeUndefined();
    // A parent under its own child would close a loop in the tree.
    expect(() => a.addChild(parent)).toThrow();
  });

  it('captures down, bubbles up, and stops where told', () => {
    const outer = mount(
      <node name="outer">
        <node name="inner" />
      </node>,
    );
    const inner = outer.require('inner');
    outer.on('goal', () => log.push('outer bubble'));
    outer.once('goal', () => log.push('outer capture'), undefined, true);
    inner.on('goal', () => log.push('inner'));
    inner.dispatchEvent(new NodeEvent('goal'));
    inner.on('goal', (event: NodeEvent) => event.stopPropagation());
    // The capturing listener was used up by the first event, and the stop at `inner` prevents
    // bubbling, so this dispatch adds 'inner' alone.
    inner.dispatchEvent(new NodeEvent('goal'));
    expect(log).toEqual(['outer capture', 'inner', 'outer bubble', 'inner']);
  });

  it('never hands out a pooled node that was destroyed', () => {
    const pool = new NodePool();
    const [dead, alive] = [mount(<node />), mount(<node />)];
    // `alive` goes in twice but may come out once. `dead` is destroyed while already in the pool,
    // so a check made on `put` alone would miss it.
    for (const node of [dead, alive, alive]) pool.put(node);
    dead.destroy();
    expect([pool.get(), pool.get(), alive.parent]).toEqual([alive, undefined, undefined]);
  });
});

describe('components', () => {
  it('live through load, enable, start, update, disable and destroy', () => {
    const node = mount(
      <node name="a">
        <Probe />
        <node name="b">
          <Probe />
        </node>
        <node name="hidden" active={false}>
          <Probe />
        </node>
      </node>,
    );
    advance();
    // The probe on the inactive node logs nothing, not even its load. `splice` also empties the
    // log for the second half.
    expect(log.splice(0).join()).toBe('a load,b load,a enable,b enable,a start,b start,a update,b update');
    node.require('b').active = false;
    node.require('b').active = true;
    node.destroy();
    // A repeated destroy must not run the hooks again.
    node.destroy();
    advance();
    expect(log.join()).toBe('b disable,b enable,a disable,b disable,a destroy,b destroy');
    expect(node.require('b').isValid).toBe(false);
  });

  it('repeat every so many seconds, only while enabled', () => {
    const probe = mount(<node />).addComponent(Probe);
    const beat = vi.fn();
    probe.schedule(beat, 0.5);
    advance(1600);
    probe.enabled = false;
    advance(5000);
    // The beats fall at 500, 1000 and 1500 ms; the five seconds spent disabled add none.
    expect(beat).toHaveBeenCalledTimes(3);
  });
});

it('draws a frame only when something has changed', () => {
  const node = mount(<node x={5} />);
  const render = vi.fn();
  engine.renderer = { render };
  advance(100);
  node.x = 5;
  advance(100);
  node.x = 6;
  advance(100);
  // One picture is for the mounted node and one for x = 6. Assigning the 5 it already holds is no
  // change.
  expect(render).toHaveBeenCalledTimes(2);
});

it('does not fire a timer of many weeks at once', () => {
  vi.useFakeTimers();
  const ring = vi.fn();
  // `setTimeout` keeps its delay in a signed 32-bit number, and a longer one would fire at once. 2
  // ** 32 ms is about seven weeks, beyond that limit.
  new SystemClock().after(2 ** 32, ring);
  vi.advanceTimersByTime(2 ** 32 - 1);
  expect(ring).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(ring).toHaveBeenCalledOnce();
  vi.useRealTimers();
});
