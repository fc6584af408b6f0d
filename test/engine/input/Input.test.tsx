/*
 * Sends taps, drags and hovers through the engine's input and checks which node hears what. Every
 * test starts with a button of 100 by 100 units inside a masked list of 400 by 400, both centred
 * on (540, 960). Only the button is listened to at first, and the listeners write to `log`.
 */
import { beforeEach, expect, it } from 'vitest';
import { Mask } from '#engine/2d/Mask';
import { engine } from '#engine/core/Engine';
import { NodeEventType, TOUCH_EVENTS } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import { BlockInput } from '#engine/input/BlockInput';
import type { TouchEvent } from '#engine/input/TouchEvent';
import { bootEngine, centerOf, drag, mount, tap } from '#test/support/engine';

let log: string[];
let list: Node;
let button: Node;

function listen(node: Node, types: readonly string[] = [NodeEventType.TOUCH_END, NodeEventType.TOUCH_CANCEL]): Node {
  for (const type of types) node.on(type, () => log.push(`${node.name} ${type}`));
  return node;
}

beforeEach(() => {
  bootEngine();
  log = [];
  list = mount(
    <node name="list" width={400} height={400}>
      <Mask />
      <node name="button" width={100} height={100} />
    </node>,
  );
  button = listen(list.require('button'));
});

// The number is how far right of the centre the tap lands, and the flag tells whether the button
// hears it. The button reaches 50 units out, so 90 misses it until scale 2 stretches it to 100.
// Moved to x 230 it does lie under the tap, but the mask ends at 200.
it.each<[string, () => unknown, number, boolean]>([
  ['a transparent node', () => Object.assign(button, { opacity: 0 }), 0, true],
  ['an inactive node', () => Object.assign(button, { active: false }), 0, false],
  ['beside the node', () => {}, 90, false],
  ['where its scale has grown it', () => Object.assign(button, { scale: 2 }), 90, true],
  ['a node shrunk to nothing', () => Object.assign(button, { scale: 0 }), 0, false],
  ['outside the mask', () => Object.assign(button, { x: 230 }), 230, false],
  ['under a node that does not listen', () => mount(<node width={500} height={500} />), 0, true],
  ['under a blocker', () => mount(<node width={500} height={500} />).addComponent(BlockInput), 0, false],
])('a tap on %s', (_, arrange, x, tapped) => {
  arrange();
  tap({ x: 540 + x, y: 960 });
  expect(log).toEqual(tapped ? ['button touchend'] : []);
});

it('cancels a touch that ends outside, or on a node hidden meanwhile', () => {
  // The drag ends 80 units from the centre, outside the button's 50.
  drag(button, { x: 80, y: 0 });
  // From here on the button hides itself as a touch begins, so the tap finds it inactive at its
  // end.
  button.on(NodeEventType.TOUCH_START, () => Object.assign(button, { active: false }));
  tap(button);
  expect(log).toEqual(['button touchcancel', 'button touchcancel']);
});

it('lets an ancestor take a touch over', () => {
  listen(list);
  // Listens in the capturing phase, so the list acts before the event reaches the button. The drag
  // of 20 ends inside the button, which would otherwise get the touchend.
  list.on(NodeEventType.TOUCH_MOVE, ({ touch }: TouchEvent) => engine.input.takeOver(touch, list), undefined, true);
  drag(button, { x: 20, y: 0 });
  expect(log).toEqual(['button touchcancel', 'list touchend']);
});

it('makes one tap of two fingers on one node', () => {
  for (const id of [1, 2]) engine.input.pointerDown(id, centerOf(button));
  for (const id of [1, 2]) engine.input.pointerUp(id, centerOf(button));
  expect(log).toEqual(['button touchend']);
});

it('reports the mouse entering and leaving, but not through a cover', () => {
  listen(button, [NodeEventType.MOUSE_ENTER, NodeEventType.MOUSE_LEAVE]);
  // 540 enters, 545 is still inside and reports nothing new, and 700 leaves.
  for (const x of [540, 545, 700]) engine.input.hover({ x, y: 960 });
  // The cover listens for touches only, yet it hides the button from the mouse as well.
  listen(mount(<node width={500} height={500} />), TOUCH_EVENTS);
  engine.input.hover(centerOf(button));
  expect(log).toEqual(['button mouseenter', 'button mouseleave']);
});
