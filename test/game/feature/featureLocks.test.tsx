/*
 * Checks that locked controls follow the feature list they are given, in click, lock icon, title
 * and visibility. Each test gets a fresh node with an icon and a label, builds a view logic on it
 * and feeds it the data.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { FeatureLockMode } from '#game/constants/feature/FeatureLockMode';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { FeatureLockedMultipleNodesViewLogic } from '#game/view/vl/feature/FeatureLockedMultipleNodesViewLogic';
import { FeatureLockedTitledViewLogic } from '#game/view/vl/feature/FeatureLockedTitledViewLogic';
import { bootEngine, mount, tap } from '#test/support/engine';

const cup = (enabled: boolean) => [{ type: FeatureType.CUP, enabled, title: 'EUROPEAN_SUPER_CUP' }];

let node: Node;

// The lock icon starts inactive, so an active one afterwards is the work of the view logic.
beforeEach(() => {
  bootEngine();
  node = mount(
    <node width={200} height={200}>
      <node name="LockIcon" active={false} />
      <node name="Label">
        <Label />
      </node>
    </node>,
  );
});

// A feature missing from the list locks like one that is off, but leaves the title empty. In this
// mode the node itself stays active.
it.each([
  { features: cup(true), open: true },
  { features: cup(false), open: false },
  { features: [], open: false },
])('a locking control is open only while its feature is listed and on: %j', ({ features, open }) => {
  const view = new FeatureLockedTitledViewLogic(node, FeatureType.CUP, FeatureLockMode.LOCK, '\n');
  const clicked = vi.fn();
  view.addEventListener('featureClicked', clicked, undefined);
  view.setFeatureData(features);
  tap(node);
  expect([clicked.mock.calls.length > 0, node.require('LockIcon').active, node.active]).toEqual([open, !open, true]);
  // Only the first underscore becomes the line break.
  expect(node.requireComponent(Label, 'Label').string).toBe(features.length > 0 ? 'EUROPEAN\nSUPER_CUP' : '');
});

it('hides its further nodes together with its own', () => {
  const signs = new Node();
  new FeatureLockedMultipleNodesViewLogic(node, FeatureType.CUP, FeatureLockMode.HIDE, [signs]).setFeatureData(
    cup(false),
  );
  expect([node.active, signs.active]).toEqual([false, false]);
});
