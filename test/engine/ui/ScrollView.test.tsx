/*
 * Sends pointer, wheel and scripted input to scroll views and checks the resulting offset together
 * with the order of the scroll events. The list helper builds a view 1000 high over rows of 100
 * and logs scroll events and row taps into one array, so a gesture that counts as both a scroll
 * and a tap would show up. Offsets grow towards the end of the content, and a drag with positive y
 * increases them. Later groups nest one view in another and change the content during a touch or a
 * glide.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Mask } from '#engine/2d/Mask';
import { engine } from '#engine/core/Engine';
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import { scheduler } from '#engine/core/Scheduler';
import type { Children } from '#engine/prefab/jsx-runtime';
import { nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { ScrollEvent } from '#engine/ui/ScrollEvent';
import { ScrollView } from '#engine/ui/ScrollView';
import { advance, bootEngine, centerOf, drag, mount, sleep, tap } from '#test/support/engine';

const { BEGAN, ENDED, TO_TOP, TO_BOTTOM } = ScrollEvent;

beforeEach(() => void bootEngine());

/**
 * With the default 100 rows the content is 10000 high, which puts the furthest offset at 9000. The
 * optional first row comes before the others and gets the same tap listener.
 */
function list(rows = 100, firstRow?: Children) {
  const node = mount(
    <node width={600} height={1000}>
      <ScrollView content={nodeAt('Content')} />
      <Mask />
      <node name="Content" width={600} anchorY={1}>
        <Layout />
        {firstRow}
        {Array.from({ length: rows }, () => (
          <node width={600} height={100} />
        ))}
      </node>
    </node>,
  );
  const view = node.requireComponent(ScrollView);
  const events: string[] = [];
  for (const type of [BEGAN, ENDED, TO_TOP, TO_BOTTOM]) node.on(type, () => events.push(type));
  for (const row of view.content.children) row.on(NodeEventType.TOUCH_END, () => events.push('tap'));
  // Gives the layout a frame to size the content before a test reads offsets or scrolls.
  advance();
  return { node, view, events, offset: () => view.getScrollOffset().y };
}

/** Puts a finger down and moves it, without lifting it. Gives the function that lifts it. */
function hold(node: Node, dx: number, dy: number) {
  const { x, y } = centerOf(node);
  engine.input.pointerDown(0, { x, y });
  engine.input.pointerMove(0, { x: x + dx, y: y + dy });
  // The finger rests here so that its last movement is over before it lifts; a lift right after
  // the move could start a fling.
  advance(200);
  return () => engine.input.pointerUp(0, { x: x + dx, y: y + dy });
}

describe('by touch', () => {
  it.each([
    ['a shaky tap is a tap', 6, 0, ['tap']],
    ['a drag that rests before it ends is no tap and no fling', 48, 40, [BEGAN, ENDED]],
  ])('%s', (_, way, scrolled, expected) => {
    const { node, view, events, offset } = list();
    // At this offset the centre of the view lies 1530 into the content, 30 into a row, so a shake
    // of 6 stays on the same row. The longer drag of 48 scrolls by 40, as the first 8 units go
    // into recognising it.
    view.scrollToOffset({ x: 0, y: 1030 });
    hold(node, 0, way)();
    advance(1000);
    expect([offset() - 1030, events]).toEqual([scrolled, expected]);
  });

  it('coasts after a fling, as far at any frame rate, and then costs nothing', () => {
    // The same fling runs once with advance and once with sleep passing the time, each on a list
    // of its own.
    const [smooth, choppy] = [advance, sleep].map((pass) => {
      const { node, events, offset } = list();
      drag(node, { x: 0, y: 400 });
      pass(4000);
      advance(50);
      expect(events).toEqual([BEGAN, ENDED]);
      return offset();
    });
    expect(smooth).toBeGreaterThan(1000);
    expect(choppy).toBeCloseTo(smooth);
    // No repeating callback may survive a finished glide, or resting lists would go on costing
    // time every frame.
    expect(scheduler.repeating.size).toBe(0);
  });

  it('stops under a finger without pressing the row there', () => {
    const { node, events, offset } = list();
    drag(node, { x: 0, y: 400 });
    advance(100);
    const caughtAt = offset();
    tap(node);
    advance(500);
    // The second BEGAN comes from the finger that catches the list. The interrupted glide sends no
    // ENDED of its own, and no row reports a tap.
    expect([offset(), events]).toEqual([caughtAt, [BEGAN, BEGAN, ENDED]]);
  });

  it('resists a pull beyond the top and springs back', () => {
    const { node, events, offset } = list();
    const lift = hold(node, 0, -400);
    // A pull of 400 moves the content by well under that, yet clearly beyond its start.
    expect(offset()).toBeLessThan(-100);
    expect(offset()).toBeGreaterThan(-220);
    lift();
    advance(1000);
    expect([offset(), events]).toEqual([0, [BEGAN, TO_TOP, ENDED]]);
  });

  it('bounces off the bottom after a fling', () => {
    const { node, events, offset } = list(16);
    drag(node, { x: 0, y: 400 }, 100);
    const course = Array.from({ length: 120 }, () => {
      advance();
      return offset();
    });
    // Sixteen rows end at offset 600. The glide must overshoot that by more than 50 before it
    // settles, and the end is reported once although the content swings through it.
    expect(Math.max(...course)).toBeGreaterThan(650);
    expect([offset(), events]).toEqual([600, [BEGAN, TO_BOTTOM, ENDED]]);
  });

  it('is not left beyond its end when it is hidden in the middle of a pull', () => {
    const { node, offset } = list();
    hold(node, 0, -400);
    node.active = false;
    // No frame passes between hiding and reading, so the offset has to be restored as part of the
    // hiding itself.
    expect(offset()).toBe(0);
  });
});

describe('by code', () => {
  it('scrolls in the given time, no further than the end, and the rest of the way can be shifted', () => {
    const { view, events, offset } = list();
    view.scrollToOffset({ x: 0, y: 1e6 }, 0.5);
    advance(250);
    expect(offset()).toBeLessThan(9000);
    view.shiftAutoScroll({ x: 0, y: -300 });
    advance(251);
    // The target of 1e6 is first held to 9000, then the shift moves the running scroll by 300 to
    // 8700 without restarting its half second. A scroll by code sends ENDED and no BEGAN.
    expect([offset(), events]).toEqual([8700, [ENDED]]);
  });

  it('keeps its offset while the content grows, and comes back inside when it shrinks', () => {
    const { view, offset } = list(20);
    // The fraction is measured from the bottom: with 2000 of content in a view of 1000, a quarter
    // leaves the offset at 750.
    view.scrollTo({ x: 0, y: 0.25 });
    view.content.addChild(mount(<node height={500} />));
    advance();
    expect(offset()).toBe(750);
    for (const row of view.content.children.slice(3)) row.destroy();
    advance();
    // Three rows are shorter than the view, so the content rests with its top edge at the upper
    // border, 500 above the centre.
    expect(view.content.y).toBe(500);
  });
});

describe('nested', () => {
  // The inner content is 800 wide in a strip of 600, so it can scroll by 200. Its x of 100 puts
  // its left edge on that of the strip, which is offset 0.
  function nested() {
    const outer = list(
      100,
      <node name="Strip" width={600} height={600}>
        <ScrollView content={nodeAt('Content')} horizontal vertical={false} />
        <node name="Content" x={100} width={800} height={600} />
      </node>,
    );
    const strip = outer.view.content.require('Strip');
    return { strip, offsets: () => [strip.requireComponent(ScrollView).getScrollOffset().x, outer.offset()] };
  }

  it.each([
    [-108, 40, [100, 0]],
    [-40, 108, [0, 100]],
  ])('a drag by (%d, %d) moves only the view of its main direction', (x, y, expected) => {
    const { strip, offsets } = nested();
    hold(strip, x, y)();
    expect(offsets()).toEqual(expected);
  });

  it('the inner view hands the wheel over at its end', () => {
    const { strip, offsets } = nested();
    const turns = [1, 2, 3].map(() => {
      engine.input.wheel(centerOf(strip), -120);
      return offsets().join();
    });
    // The second turn finds 80 left in the strip and uses just that; the remaining 40 are not
    // passed on. With the strip at its end, the third turn moves the outer list.
    expect(turns).toEqual(['120,0', '200,0', '200,120']);
  });
});

describe('while its content changes', () => {
  it('glides on into the rows that its owner adds at the end', () => {
    const { node, view, offset } = list(20);
    // The rows arrive inside the event handler, in the middle of the glide. The glide must neither
    // stop at the old end of 1000 nor jump back, which the loop below checks frame by frame.
    node.once(TO_BOTTOM, () => {
      for (let row = 0; row < 100; row++) view.content.addChild(mount(<node width={600} height={100} />));
    });
    drag(node, { x: 0, y: 600 }, 100);
    let previous = offset();
    for (; view.isAutoScrolling; previous = offset()) {
      advance();
      expect(offset()).toBeGreaterThanOrEqual(previous);
    }
    expect(previous).toBeGreaterThan(1200);
  });

  it.each([
    [300, true],
    [2, false],
  ])('takes a touch that goes on for %d after its row has left, and taps nothing', (way, scrolls) => {
    const { node, events, offset } = list();
    node.on(NodeEventType.TOUCH_END, () => events.push('tap'));
    const { x, y } = centerOf(node);
    engine.input.pointerDown(0, { x, y });
    // Takes away the very node that the finger pressed, so the rest of the touch has to reach the
    // view by another way.
    engine.input.pick({ x, y })?.removeFromParent();
    engine.input.pointerMove(0, { x, y: y + way });
    engine.input.pointerUp(0, { x, y: y + way });
    expect([offset() > 200, events.includes('tap')]).toEqual([scrolls, false]);
  });

  it('comes back within its ends when it is stopped on its way back from beyond one', () => {
    const { node, view, offset } = list();
    const { x, y } = centerOf(node);
    engine.input.pointerDown(0, { x, y });
    // The finger holds far beyond the top and then moves back by 80 a frame, so the release starts
    // a glide towards the content instead of the spring.
    for (const by of [-900, -900, -900, -900, -900, -900, -900, -900, -820, -740, -660]) {
      advance();
      engine.input.pointerMove(0, { x, y: y + by });
    }
    engine.input.pointerUp(0, { x, y: y - 660 });
    expect([offset() < 0, view.isAutoScrolling, view.isBouncing]).toEqual([true, true, false]);
    // Stopping leaves the content outside its range, and the next frame has to bring it back.
    view.stopAutoScroll();
    advance();
    expect(offset()).toBe(0);
  });
});
