/*
 * Shows one numbered picture in a selection grid. The type picks the function that turns the id
 * into a resource name, and also the icon's scale. Selection and clicks are left to the base
 * class.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { TeamCreationChoiceViewLogic } from './TeamCreationChoiceViewLogic';

export enum GridItemType {
  FRAME = 1,
  PATTERN = 2,
  SYMBOL = 3,
  UNIFORM = 4,
}

/**
 * Looked up by type, so a new type needs an entry here. The functions are called through this
 * table and must not count on `this` being AssetsNames.
 */
const ICONS = {
  [GridItemType.FRAME]: AssetsNames.getTeamAvatarFrame,
  [GridItemType.PATTERN]: AssetsNames.getTeamAvatarPattern,
  [GridItemType.SYMBOL]: AssetsNames.getTeamAvatarSymbol,
  [GridItemType.UNIFORM]: AssetsNames.getTeamCreationUniformIcon,
};
const EMBLEM_PART_SCALE = 0.37;

export class TeamCreationGridItemViewLogic extends TeamCreationChoiceViewLogic {
  static readonly Type = GridItemType;

  constructor(node: Node, type: GridItemType, id: number) {
    super(node, id);
    const icon = node.require('Picture/Icon');
    icon.scale = type === GridItemType.UNIFORM ? 1 : EMBLEM_PART_SCALE;
    new ResourceLoader(icon).loadResource(ICONS[type](id));
  }
}
