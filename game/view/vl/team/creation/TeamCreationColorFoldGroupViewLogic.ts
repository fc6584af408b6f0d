/*
 * Puts a colour selector into the content of a fold group. Its colour changes are passed on as the
 * group's own data event, so an owner can listen to this group like any other fold group.
 */
import type { Node } from '#engine/core/Node';
import type { Color } from '#engine/math/Color';
import { TeamCreationColorSelectorViewLogic } from './TeamCreationColorSelectorViewLogic';
import { TeamCreationFoldGroupViewLogic } from './TeamCreationFoldGroupViewLogic';

export class TeamCreationColorFoldGroupViewLogic extends TeamCreationFoldGroupViewLogic {
  readonly selector: TeamCreationColorSelectorViewLogic;

  constructor(node: Node, palette: readonly Color[], colors: readonly number[]) {
    super(node);
    this.selector = new TeamCreationColorSelectorViewLogic(node.require('Content'), palette, colors);
    this.forward(
      this.selector,
      TeamCreationColorSelectorViewLogic.COLORS_UPDATED,
      TeamCreationFoldGroupViewLogic.DATA_UPDATED,
    );
  }
}
