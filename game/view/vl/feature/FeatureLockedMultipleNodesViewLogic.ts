/*
 * Extends the lock so that one feature's state also switches a list of extra nodes, each time the
 * base class's `enabled` setter calls updateView.
 */
import type { Node } from '#engine/core/Node';
import { FeatureLockMode } from '#game/constants/feature/FeatureLockMode';
import type { FeatureType } from '#game/constants/feature/FeatureType';
import { FeatureLockedViewLogic } from './FeatureLockedViewLogic';

/** Hides further nodes together with its own. */
export class FeatureLockedMultipleNodesViewLogic extends FeatureLockedViewLogic {
  constructor(
    node: Node,
    feature: FeatureType,
    mode: FeatureLockMode,
    private readonly furtherNodes: readonly Node[] = [],
    lockIcon?: Node,
  ) {
    // An undefined lockIcon makes the base constructor fall back to its own search for 'LockIcon'.
    super(node, feature, mode, lockIcon);
  }

  protected override updateView(enabled: boolean): void {
    super.updateView(enabled);
    if (this.mode === FeatureLockMode.HIDE) for (const node of this.furtherNodes) node.active = enabled;
  }
}
