/*
 * Fills a fold group with numbered pictures and keeps exactly one id as the selection. A click on
 * an item runs select, which stores the id, marks the matching item and sends DATA_UPDATED. Owners
 * then read selectedId, as the event carries no id.
 */
import { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { Event } from '#game/utils/Event';
import { TeamCreationFoldGroupViewLogic } from './TeamCreationFoldGroupViewLogic';
import { type GridItemType, TeamCreationGridItemViewLogic } from './TeamCreationGridItemViewLogic';

const SPACER_WIDTH = 42;

/** One of a number of pictures, in two rows. */
export class TeamCreationGridFoldGroupViewLogic extends TeamCreationFoldGroupViewLogic {
  private readonly items: TeamCreationGridItemViewLogic[] = [];

  constructor(
    node: Node,
    type: GridItemType,
    private selected: number,
    count = 10,
  ) {
    super(node);
    const grid = node.require('Content/Grid');
    // Ids start at 1. For a count of 9, (9 + 1) / 2 is 5, so the spacer follows the fifth item;
    // for 10 it is 5.5, which no id equals.
    for (let id = 1; id <= count; id++) {
      const item = new TeamCreationGridItemViewLogic(
        BundleAssetsLoader.instantiate(AssetsNames.TEAM_CREATION_GROUP_ITEM),
        type,
        id,
      );
      item.addEventListener(TeamCreationGridItemViewLogic.CLICKED, ({ data }) => this.select(data), this);
      this.items.push(item);
      grid.addChild(item.getNode());
      // Centres the shorter second row of an odd count.
      if (id === (count + 1) / 2) grid.addChild(Object.assign(new Node('Spacer'), { width: SPACER_WIDTH }));
    }
    this.select(selected);
  }

  get selectedId(): number {
    return this.selected;
  }

  private select(id: number): void {
    this.selected = id;
    for (const item of this.items) item.setSelected(item.id === id);
    this.dispatchEvent(new Event(TeamCreationFoldGroupViewLogic.DATA_UPDATED));
  }
}
