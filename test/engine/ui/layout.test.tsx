/*
 * Checks that widgets hold nodes to the edges of their parent, that layouts place children and fit
 * their own size to them, and that a toggle keeps its mark in step. Widths come down from parents
 * through widgets, while heights come up from texts and children through layouts. The combined
 * tests make both directions meet and require that one frame settles them. Expected places depend
 * on the anchor of a node, and the canvas is 1080 by 1920 with its origin in the centre.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { scheduler } from '#engine/core/Scheduler';
import { nodeAt } from '#engine/prefab/refs';
import { Label } from '#engine/text/Label';
import { Layout } from '#engine/ui/Layout';
import { Toggle } from '#engine/ui/Toggle';
import { Widget } from '#engine/ui/Widget';
import { advance, bootEngine, canvas, mount, tap } from '#test/support/engine';

beforeEach(() => void bootEngine());

const frameOf = ({ x, y, width, height }: Node) => [x, y, width, height];

describe('Widget', () => {
  // The frames are for a parent of 400 by 200 and a child placed by its top left corner. A right
  // margin of 10 gives x = 400 - 10 - 40 = 350, and opposite margins set the size, 400 - 10 - 30 =
  // 360. Margins that leave no room give a width of 0 rather than a negative one, and y stays 7
  // where no vertical margin is set.
  it.each([
    [{ left: 10, top: 20 }, [10, 180, 40, 20]],
    [{ right: 10, bottom: 20 }, [350, 40, 40, 20]],
    [{ centerX: 5, centerY: -5 }, [185, 105, 40, 20]],
    [{ left: 10, right: 30, top: 0, bottom: 50 }, [10, 200, 360, 150]],
    [{ left: 300, right: 300 }, [300, 7, 0, 20]],
  ])('with %j follows a parent that grew', (margins, frame) => {
    const parent = mount(
      <node width={100} height={100} anchorX={0} anchorY={0}>
        <node name="Child" y={7} width={40} height={20} anchorX={0} anchorY={1}>
          <Widget {...margins} />
        </node>
      </node>,
    );
    parent.setContentSize(400, 200);
    expect(frameOf(parent.require('Child'))).toEqual(frame);
  });

  it('follows its own size, a new margin and a new parent, but fights no move and rests while disabled', () => {
    const node = mount(
      <node width={100}>
        <Widget right={0} />
      </node>,
    );
    const widget = node.requireComponent(Widget);
    const places: number[] = [];
    const steps = [
      () => (node.width = 200),
      () => (widget.right = 40),
      () => (node.x = 0),
      () => mount(<node width={400} />).addChild(node),
      () => Object.assign(widget, { enabled: false, right: 0 }),
      () => (widget.enabled = true),
    ];
    for (const step of steps) {
      step();
      advance();
      places.push(node.x);
    }
    // With the right edge of the canvas at 540, a width of 200 gives 540 - 100 = 440. In the
    // parent of 400 the edge is at 200, and the margin of 40 leaves 200 - 40 - 100 = 60.
    expect(places).toEqual([440, 400, 0, 60, 60, 100]);
  });

  it('is in place before the components below it load', () => {
    class Probe extends Component {
      parentWidth = 0;
      protected override onLoad(): void {
        this.parentWidth = this.node.parent?.width ?? 0;
      }
    }
    const node = mount(
      <node>
        <Widget left={40} right={40} />
        <node name="Child">
          <Probe />
        </node>
      </node>,
    );
    // The canvas width of 1080 less both margins; a widget that aligned later would let the child
    // read the old width while loading.
    expect(node.requireComponent(Probe, 'Child').parentWidth).toBe(1000);
  });

  it('holds a top-level node to the screen', () => {
    const cover = new Node('Cover');
    cover.addComponent(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
    canvas().parent?.addChild(cover);
    engine.view.setFrameSize({ width: 1440, height: 1920 });
    expect(frameOf(cover)).toEqual([720, 960, 1440, 1920]);
  });
});

describe('Layout', () => {
  const spaces = { spacingX: 10, spacingY: 10, paddingTop: 1, paddingBottom: 2, paddingLeft: 3, paddingRight: 4 };

  // Three children of 40 by 20 count, and the hidden one takes neither room nor spacing. The row
  // needs 3 + 3 * 40 + 2 * 10 + 4 = 147. With fitChildren off the node stays at 100, and the last
  // child runs out of it to -24. The grid fits two in a line, since 3 + 40 + 10 + 40 + 4 = 97, and
  // wraps the third.
  it.each([
    [{ type: 'row' }, [147, 100], ['23,0', '73,0', '123,0']],
    [{ type: 'row', rightToLeft: true, fitChildren: false }, [100, 100], ['76,0', '26,0', '-24,0']],
    [{ type: 'column' }, [100, 83], ['0,-11', '0,-41', '0,-71']],
    [{ type: 'column', bottomToTop: true }, [100, 83], ['0,-71', '0,-41', '0,-11']],
    [{ type: 'grid' }, [100, 53], ['23,-11', '73,-11', '23,-41']],
  ] as const)('as %j places the shown children', (settings, size, places) => {
    const node = mount(
      <node width={100} height={100} anchorX={0} anchorY={1}>
        <Layout {...spaces} {...settings} />
        {[true, false, true, true].map((active) => (
          <node width={40} height={20} active={active} />
        ))}
      </node>,
    );
    advance();
    expect([node.width, node.height]).toEqual(size);
    expect(node.children.filter(({ active }) => active).map(({ x, y }) => `${x},${y}`)).toEqual(places);
  });

  // A chain of dependencies: the width passes through two widgets to the text, whose height passes
  // back through two layouts, and the bottom widget then has to move the whole for its new height.
  const bubble = () =>
    mount(
      <node width={100}>
        <Layout />
        <Widget bottom={0} />
        <node name="Inner">
          <Layout paddingTop={6} />
          <Widget left={0} right={0} />
          <node name="Text">
            <Label overflow="wrap" fontSize={20} string="one" />
            <Widget left={0} right={0} />
          </node>
        </node>
      </node>,
    );

  it('settles with nested layouts, widgets and texts in one frame, and then has nothing to do', () => {
    const node = bubble();
    advance();
    node.requireComponent(Label, 'Inner/Text').string = 'one two three';
    advance();
    // Two lines of 24 and the padding of 6 make 54. The node is held to the bottom edge at -960 by
    // its centre, hence the half of 27.
    expect(frameOf(node)).toEqual([0, -960 + 27, 100, 54]);
    node.width = 50;
    advance();
    expect(frameOf(node)).toEqual([0, -960 + 39, 50, 78]);
    // Work left in any of these sets would mean that layout and widget keep waking each other.
    expect(scheduler.unsettled.size + scheduler.updating.size + scheduler.lateUpdating.size).toBe(0);
  });

  it('lays out on demand from the inside out, even while hidden', () => {
    const node = bubble();
    node.active = false;
    node.requireComponent(Label, 'Inner/Text').string = 'one two three';
    // Called on the outermost layout, which has to bring the text and the inner layout up to date
    // first to get its own height right.
    node.requireComponent(Layout).updateLayout();
    expect(node.height).toBe(54);
  });
});

it('Toggle flips on a tap and tells of taps only', () => {
  const node = mount(
    <node width={80} height={80}>
      <Toggle checkMark={nodeAt('Mark')} />
      <node name="Mark" />
    </node>,
  );
  const toggle = node.requireComponent(Toggle);
  const told: boolean[] = [];
  node.on(Toggle.TOGGLED, ({ isChecked }: Toggle) => told.push(isChecked));
  expect(node.require('Mark').active).toBe(false);
  toggle.isChecked = true;
  expect(node.require('Mark').active).toBe(true);
  tap(node);
  // Setting the state by code moved the mark but sent nothing, so the one entry comes from the tap
  // that switched it back off.
  expect([told, node.require('Mark').active]).toEqual([[false], false]);
});
