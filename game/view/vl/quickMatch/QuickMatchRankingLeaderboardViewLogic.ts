/*
 * Shows a team's ranking and reuses line views by player id when new data comes. Lines whose
 * players are gone are recycled, the list is emptied, and then it is filled again in the order of
 * the data. If A, B, C is followed by C, A, D, then B is recycled, C and A keep their views, and D
 * gets a new view on a pooled node.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { QuickMatchRankingLineViewVO } from '#game/model/quickMatch/vo/QuickMatchRankingLineViewVO';
import { NodePool } from '#game/utils/NodePool';
import { recycle } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { Direction, DynamicScrollContainerViewLogic } from '#game/view/vl/scroll/DynamicScrollContainerViewLogic';
import { QuickMatchRankingLineViewLogic } from './QuickMatchRankingLineViewLogic';

const POOL_SIZE = 50;

/** One team's ranking. At a goal each player keeps his line, and the list stays where the player has scrolled it. */
export class QuickMatchRankingLeaderboardViewLogic extends ViewLogic {
  private readonly list = DynamicScrollContainerViewLogic.over<QuickMatchRankingLineViewLogic>(
    this.viewData,
    Direction.TOP_TO_BOTTOM,
  );
  private readonly pool = new NodePool(
    BundleAssetsLoader.requirePrefab(AssetsNames.QUICK_MATCH_WINDOW_PLAYER_LINE),
    POOL_SIZE,
  );
  private readonly myPool = new NodePool(
    BundleAssetsLoader.requirePrefab(AssetsNames.QUICK_MATCH_WINDOW_MY_PLAYER_LINE),
    1,
  );

  setLines(lines: readonly QuickMatchRankingLineViewVO[]): void {
    const listed = new Set<string | undefined>(lines.map(({ id }) => id));
    const kept = new Map<string | undefined, QuickMatchRankingLineViewLogic>();
    for (const line of this.list.items) {
      // Recycling comes before the loop below asks the pools, so the node of a leaving player can
      // serve a new one.
      if (listed.has(line.id)) kept.set(line.id, line);
      else recycle(line, this.poolOf(line));
    }
    this.list.clear();
    for (const data of lines) {
      const line = kept.get(data.id) ?? new QuickMatchRankingLineViewLogic(this.poolOf(data).get());
      this.list.addItem(line);
      line.setData(data);
    }
    this.list.updateLayout();
    this.list.fixScroll();
  }

  /**
   * Accepts a line or its data, as both carry `isMy`. The two pools hold different prefabs, so a
   * node has to return to its own.
   */
  private poolOf({ isMy }: { isMy: boolean }): NodePool {
    return isMy ? this.myPool : this.pool;
  }
}
