/*
 * Prefabs of the team creation window, with its group item and colour swatch.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';

export const WIZARD_PREFABS = [
  AssetsNames.TEAM_CREATION_WINDOW,
  AssetsNames.TEAM_CREATION_GROUP_ITEM,
  AssetsNames.TEAM_CREATION_COLOR_SWATCH,
];
