/*
 * Turns a looping carousel by dots, flings and its own timer, and checks which item stands in the
 * middle and which are beside it. `carousel` mounts the row and returns probes: `places` gives the
 * x of each item relative to the canvas centre, `onScreen` the indices found at -400, 0 and 400,
 * and `dots` the indicator states. The timer tests differ in what interrupts the advance: hiding,
 * a resting finger or a drag.
 */
import { beforeEach, expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import type { ComponentProps } from '#engine/prefab/jsx-runtime';
import { Prefab } from '#engine/prefab/Prefab';
import { componentAt, nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { ScrollView } from '#engine/ui/ScrollView';
import { Widget } from '#engine/ui/Widget';
import { CarouselDirection, LoopCarouselComponent } from '#game/view/component/LoopCarouselComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { advance, bootEngine, centerOf, drag, FRAME, mount, tap } from '#test/support/engine';

const dot = new Prefab(
  <node width={40} height={40}>
    <Sprite />
    <MultiSpriteComponent sprites={[undefined, undefined]} />
  </node>,
);

beforeEach(() => void bootEngine());

/** Six items of 200 and two hidden ones in a view of 1000: one item every 400. */
function carousel(settings: ComponentProps<LoopCarouselComponent> = {}) {
  const node = mount(
    <node height={300}>
      <LoopCarouselComponent
        layout={componentAt('Content', Layout)}
        scrollView={componentAt('', ScrollView)}
        scrollIndicatorPrefab={dot}
        indicatorContainer={nodeAt('Dots')}
        {...settings}
      />
      <ScrollView content={nodeAt('Content')} horizontal vertical={false} />
      <Widget left={40} right={40} />
      <node name="Content" height={300}>
        <Layout type="row" />
        {Array.from({ length: 8 }, (_, index) => (
          <node width={200} active={index < 6} />
        ))}
      </node>
      <node name="Dots" y={-200}>
        <Layout type="row" />
      </node>
    </node>,
  );
  const component = node.requireComponent(LoopCarouselComponent);
  // The canvas is 1080 wide, so subtracting 540 puts the middle at 0. Rounding allows the exact
  // search in `onScreen`, which gives -1 for a place that holds no item.
  const places = () => component.getItems().map((item) => Math.round(item.worldPosition.x) - 540);
  const onScreen = () => [-400, 0, 400].map((x) => places().indexOf(x));
  const dots = () => node.getComponentsInChildren(MultiSpriteComponent).map((one) => one.selectedSprite);
  // One frame lets the row settle before a test reads positions.
  advance();
  return { node, component, places, onScreen, dots };
}

it('opens on the first item with the last to its left, and a dot leads to its item', () => {
  const { node, onScreen, dots } = carousel();
  expect([onScreen(), dots()]).toEqual([
    [5, 0, 1],
    [1, 0, 0, 0, 0, 0],
  ]);
  tap(node.require('Dots').children[4]);
  advance(510);
  expect([onScreen(), dots()]).toEqual([
    [3, 4, 5],
    [0, 0, 0, 0, 1, 0],
  ]);
});

it.each([
  [CarouselDirection.RIGHT, [1, 2, 3, 4, 5, 0, 1]],
  [CarouselDirection.LEFT, [5, 4, 3, 2, 1, 0, 5]],
])('advances by %d round and round, with neighbours on both sides', (direction, expected) => {
  const { onScreen } = carousel({ backgroundScrollEnabled: true, direction });
  // The head start of 200 sets the checks apart from the moment a move ends. Seven steps go past
  // the seam of the loop in either direction.
  advance(200);
  for (const id of expected) {
    advance(1500 + FRAME);
    // Adding 5 modulo 6 steps back by one without going negative: for item 0 the left neighbour is
    // 5.
    expect(onScreen()).toEqual([(id + 5) % 6, id, (id + 1) % 6]);
  }
});

it.each([-1, 1])('spins smoothly through the loop after a fling by %d, and snaps to an item', (sign) => {
  const { node, component, places, onScreen } = carousel();
  drag(node, { x: sign * 450, y: 0 }, 100);
  let way = 0;
  for (let frame = 0; frame < 180; frame++) {
    const before = places()[0];
    advance();
    // An item that is brought round jumps by the length of the row.
    const step = ((places()[0] - before + 3600) % 2400) - 1200;
    // The row is 6 × 400 = 2400 long. An item that moves by 20 and is brought round changes by
    // -2380, and (-2380 + 3600) % 2400 - 1200 = 20. The extra 2400 within the 3600 keeps the
    // dividend positive, since the remainder takes its sign in JavaScript.
    expect(Math.abs(step)).toBeLessThan(80);
    way += step * sign;
  }
  // `way` counts movement in the direction of the fling, and 1200 is three items, or half the
  // loop.
  expect(way).toBeGreaterThan(1200);
  expect(onScreen()[1]).toBe(component.getSelectedId());
});

it('stays still after it was hidden at the time of an advance, until it is told', () => {
  const { node, component } = carousel({ backgroundScrollEnabled: true });
  node.active = false;
  advance(1100);
  node.active = true;
  // At about 1500 for each step this would be time for two, so item 0 proves that showing the node
  // does not restart the timer.
  advance(3000);
  expect(component.getSelectedId()).toBe(0);
  component.updateBackgroundScrollState();
  advance(1600);
  expect(component.getSelectedId()).toBe(1);
});

it('holds still under a finger, and moves on once it is lifted', () => {
  const { node, component, places } = carousel({ backgroundScrollEnabled: true });
  advance(1200);
  engine.input.pointerDown(0, centerOf(node));
  const held = places();
  advance(3000);
  expect(places()).toEqual(held);
  engine.input.pointerUp(0, centerOf(node));
  advance(600);
  // After the lift the row settles with item 0 exactly in the middle, and only then does the timer
  // bring item 1.
  expect([component.getSelectedId(), places()[0]]).toEqual([0, 0]);
  advance(1600);
  expect(component.getSelectedId()).toBe(1);
});

it('does not advance under a finger that drags', () => {
  const { node, component } = carousel({ backgroundScrollEnabled: true });
  // 150 is less than half the 400 between items, so item 0 stays the nearest one, while 4000 would
  // be enough for the timer to advance.
  drag(node, { x: 150, y: 0 }, 4000);
  expect(component.getSelectedId()).toBe(0);
});
