/*
 * Supplies the prefabs and the line class from which the base class builds its list. The prefab
 * getters run during the base constructor, so they rely on constants and the loader, not on fields
 * of this class.
 */
import type { Node } from '#engine/core/Node';
import type { Prefab } from '#engine/prefab/Prefab';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AbstractScheduleMatchListViewLogic } from './AbstractScheduleMatchListViewLogic';
import { LobbySchedyleMatchViewLogic } from './LobbySchedyleMatchViewLogic';

/** The schedule of a championship room or of the national cup. */
export class LobbyScheduleMatchListViewLogic extends AbstractScheduleMatchListViewLogic {
  /**
   * Set only after the base constructor has run, which is early enough because `setData` is what
   * reads it.
   */
  protected readonly LINE_OFFSET = 0;

  protected getMatchPrefab(): Prefab {
    return BundleAssetsLoader.requirePrefab(AssetsNames.SCHEDULE_MATCH_LINE);
  }

  protected getResultPrefab(): Prefab {
    return BundleAssetsLoader.requirePrefab(AssetsNames.TOURNAMENT_RESULT_LINE);
  }

  protected createInstance(node: Node): LobbySchedyleMatchViewLogic {
    return new LobbySchedyleMatchViewLogic(node);
  }
}
