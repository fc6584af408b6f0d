/*
 * Tints the Color node of one choice and leaves its index and the rest to the base class.
 */
import type { Node } from '#engine/core/Node';
import type { Color } from '#engine/math/Color';
import { TeamCreationChoiceViewLogic } from './TeamCreationChoiceViewLogic';

export class TeamCreationColorSwatchViewLogic extends TeamCreationChoiceViewLogic {
  constructor(node: Node, color: Color, index: number) {
    super(node, index);
    node.require('Color').color = color;
  }
}
