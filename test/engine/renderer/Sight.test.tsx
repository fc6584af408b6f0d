/*
 * Checks when `Sight` finds that a change calls for a new picture. Each case puts a tree with a
 * large opaque cover into a starting state, draws it, then applies a second set of changes and
 * reads the answer.
 */
import { expect, it } from 'vitest';
import { Opaque } from '#engine/2d/Opaque';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { Sight } from '#engine/renderer/Sight';
import { advance, bootEngine, mount } from '#test/support/engine';

type Changes = Record<string, Partial<Node>>;

const MOVED = { 'Below/Part': { x: 1 } };
const NO_COVER = { Screen: { active: false } };

// A cover hides changes only if it is fully opaque and fills the view: moved by 500, its left edge
// is at 540 + 500 - 1000 = 40, which leaves a strip open.
it.each<[string, Changes, Changes, boolean]>([
  ['in the open', NO_COVER, MOVED, true],
  ['in a hidden tree', { ...NO_COVER, Below: { active: false } }, MOVED, false],
  ['in a transparent tree', { ...NO_COVER, Below: { opacity: 0 } }, MOVED, false],
  ['to transparent', NO_COVER, { Below: { opacity: 0 } }, true],
  ['below a cover', {}, MOVED, false],
  ['over a cover', {}, { 'Screen/Front': { x: 1 } }, true],
  ['of the cover itself', {}, NO_COVER, true],
  ['below a cover that fades in', { Screen: { opacity: 250 } }, MOVED, true],
  ['below a cover that leaves a gap', { Screen: { x: 500 } }, MOVED, true],
])('a change %s', (_, before, changes, needsPicture) => {
  bootEngine();
  const root = mount(
    <node>
      <node name="Below">
        <node name="Part" />
      </node>
      <node name="Screen">
        <node width={2000} height={2000}>
          <Opaque />
        </node>
        <node name="Front" />
      </node>
    </node>,
  );
  const sight = new Sight();
  const isNoticed = (changes: Changes) => {
    // Stays false if the frame never calls `render`.
    let noticed = false;
    engine.renderer = {
      render(changed) {
        noticed = sight.notices(changed);
      },
    };
    for (const [path, values] of Object.entries(changes)) Object.assign(root.require(path), values);
    advance();
    return noticed;
  };
  // This answer is dropped; the call lets `sight` take in the starting state.
  isNoticed(before);
  expect(isNoticed(changes)).toBe(needsPicture);
});
