/*
 * Supplies the shared schedule list with what is particular to groups: the prefabs for match and
 * result lines, the view that wraps a line's node, and the line offset. How lines are placed and
 * filled is up to the base class.
 */
import type { Node } from '#engine/core/Node';
import type { Prefab } from '#engine/prefab/Prefab';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AbstractScheduleMatchListViewLogic } from '#game/view/vl/schedule/AbstractScheduleMatchListViewLogic';
import { GroupScheduleMatchViewLogic } from './GroupScheduleMatchViewLogic';

export class GroupScheduleMatchListViewLogic extends AbstractScheduleMatchListViewLogic {
  /**
   * A field of a subclass is assigned after the base constructor returns, so code run from that
   * constructor cannot read this value.
   */
  protected readonly LINE_OFFSET = 272;

  protected getMatchPrefab(): Prefab {
    return BundleAssetsLoader.requirePrefab(AssetsNames.GROUP_SCHEDULE_MATCH_LINE);
  }

  protected getResultPrefab(): Prefab {
    return BundleAssetsLoader.requirePrefab(AssetsNames.GROUP_SCHEDULE_RESULT_LINE);
  }

  protected createInstance(node: Node): GroupScheduleMatchViewLogic {
    return new GroupScheduleMatchViewLogic(node);
  }
}
