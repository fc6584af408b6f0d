/*
 * Hands the feature list to the base class, which sets the lock, and then writes the title of the
 * entry it gives back into a label.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import type { FeatureLockMode } from '#game/constants/feature/FeatureLockMode';
import type { FeatureType } from '#game/constants/feature/FeatureType';
import type { FeatureViewVO } from '#game/model/feature/vo/FeatureViewVO';
import { FeatureLockedViewLogic } from './FeatureLockedViewLogic';

/** Also shows the title that the server gives the competition. */
export class FeatureLockedTitledViewLogic extends FeatureLockedViewLogic {
  constructor(
    node: Node,
    feature: FeatureType,
    mode: FeatureLockMode,
    /** Takes the place of the title's first underscore. */
    private readonly separator: string,
    lockIcon?: Node,
    private readonly labelNode = node.find('Label'),
  ) {
    super(node, feature, mode, lockIcon);
  }

  override setFeatureData(features: readonly FeatureViewVO[]): FeatureViewVO | undefined {
    const entry = super.setFeatureData(features);
    const label = this.labelNode?.getComponent(Label);
    // A string pattern replaces one match only: 'A_B_C' with the separator ' ' becomes 'A B_C'.
    // Without a label, an entry or a title, the old text stays.
    if (label && entry?.title) label.string = entry.title.replace('_', this.separator);
    return entry;
  }
}
