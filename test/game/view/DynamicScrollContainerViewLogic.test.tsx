/*
 * Drives a scrolling list of a hundred equal lines and checks which of them are in view after
 * scrolling, dragging, resizing, adding and removing. `createList` builds the mask, the content, a
 * button for the way back and the list logic, and returns a `visible` probe that reads opacity.
 * Its ids run from 0 at the top and its lines are 100 high, so an offset divided by 100 gives the
 * id at the upper edge of the mask.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Node } from '#engine/core/Node';
import { nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { ModifiedScrollComponent } from '#game/view/component/ModifiedScrollComponent';
import { Direction, DynamicScrollContainerViewLogic } from '#game/view/vl/scroll/DynamicScrollContainerViewLogic';
import { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';
import { advance, bootEngine, drag, mount, tap } from '#test/support/engine';

class Line extends DynamicScrollItemViewLogic {
  constructor(readonly id: number) {
    super(Object.assign(new Node(), { height: 100 }));
  }
}

// Vitest runs a function returned from `beforeEach` as teardown; `void` keeps the result of the
// boot out of that.
beforeEach(() => void bootEngine());

/** A hundred lines of 100 behind a mask of 300, scrolled to the top. */
function createList(anchorY: number, direction = Direction.TOP_TO_BOTTOM) {
  const node = mount(
    <node width={600} height={300} anchorY={anchorY}>
      <ModifiedScrollComponent content={nodeAt('Content')} />
      <node name="Content" width={600} anchorY={anchorY}>
        <Layout />
      </node>
    </node>,
  );
  const button = mount(<node x={450} width={100} height={100} />);
  const list = new DynamicScrollContainerViewLogic<Line>(node, node.require('Content'), node, button, direction);
  for (let id = 0; id < 100; id++) list.addItem(new Line(id));
  // The lines are laid out first, so the scroll works with the full height of 100 × 100 = 10000.
  list.updateLayout();
  list.scrollToTop();
  const visible = () => list.items.filter((line) => line.viewData.opacity === 255).map(({ id }) => id);
  return { node, button, list, visible };
}

describe.each([1, 0])('anchored at y %d', (anchorY) => {
  it('shows the lines that meet the mask, touching ones included', () => {
    const { node, list, visible } = createList(anchorY);
    list.scrollToOffset(500);
    expect(visible()).toEqual([4, 5, 6, 7, 8]);
    drag(node, { x: 0, y: 58 }, 2000);
    expect(visible()).toEqual([5, 6, 7, 8]);
  });

  // The greatest offset is 10000 - 300 = 9700, so 9600 is 100 from the end and 9599 is 101. From
  // bottom to top, home is offset 0 instead. The last column is the line at the home end.
  it.each([
    [Direction.TOP_TO_BOTTOM, 9600, 9599, 99],
    [Direction.BOTTOM_TO_TOP, 100, 101, 0],
  ])('in direction %d offers the way back from 101 away', (direction, near, far, firstLine) => {
    const { button, list, visible } = createList(anchorY, direction);
    list.scrollToOffset(near);
    expect(button.active).toBe(false);
    list.scrollToOffset(far);
    expect(button.active).toBe(true);
    tap(button);
    advance(410);
    expect([button.active, visible().includes(firstLine)]).toEqual([false, true]);
  });

  it.each([
    ['at rest', 4000],
    ['in a fling', 100],
  ])('keeps the same lines in view when more are added %s', (_, wait) => {
    const [undisturbed, grown] = [0, 5].map((added) => {
      const { node, list, visible } = createList(anchorY);
      drag(node, { x: 0, y: 300 });
      advance(wait);
      for (let id = 100; id < 100 + added; id++) list.addItem(new Line(id));
      list.fixScroll();
      advance(100);
      return visible();
    });
    expect(grown).toEqual(undisturbed);
  });

  it('jumps back to the anchored end when the mask is resized', () => {
    const { node, list, visible } = createList(anchorY);
    list.scrollTo(0.5);
    drag(node, { x: 0, y: 100 });
    node.height = 150;
    advance(100);
    // A window of 150 meets two lines: 0 to 150 at the top, or 9850 to 10000 at the bottom.
    expect(visible()).toEqual(anchorY === 1 ? [0, 1] : [98, 99]);
  });
});

it('lets a fling go on over the same lines after the caller has put one above and moved the content', () => {
  const [undisturbed, grown] = [false, true].map((adds) => {
    const { node, list, visible } = createList(1);
    drag(node, { x: 0, y: 300 });
    advance(100);
    if (adds) {
      list.addItemAt(new Line(-1), 0);
      // The new line pushes the others down by its height of 100, and raising the container by 100
      // cancels that. `fixAutoScroll` then takes the new position first and the old one second.
      list.container.y += 100;
      list.updateLayout();
      list.fixAutoScroll(list.container.y, list.container.y - 100);
    }
    advance(100);
    return visible();
  });
  expect(grown).toEqual(undisturbed);
});

it('hands removed lines back alive, and destroys only its own when told', () => {
  const { list } = createList(1);
  const [first, second] = list.items;
  const separator = new Node();
  list.container.addChild(separator);
  for (const id of [0, 555]) list.removeItem(id);
  expect([list.items.length, list.penultimateItem?.id, first.viewData.parent]).toEqual([99, 98, undefined]);
  list.clear(true);
  // The first line had left the list before the clear and the separator was never an item, so both
  // stay valid, though the separator is detached too.
  expect([first.viewData, second.viewData, separator].map(({ isValid }) => isValid)).toEqual([true, false, true]);
  expect([list.container.children, list.penultimateItem]).toEqual([[], undefined]);
});
