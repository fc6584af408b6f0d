/*
 * Describes one node of a prefab as plain data, which Prefab walks to list the needed assets and
 * again for each instance that it builds.
 */
import type { Node } from '../core/Node';
import type { Color } from '../math/Color';
import type { ComponentData } from './ComponentData';

type Position = 'x' | 'y' | 'z' | 'angle' | 'angleX' | 'angleY';
type Shape = 'width' | 'height' | 'anchorX' | 'anchorY' | 'scale' | 'scaleX' | 'scaleY' | 'scaleZ';

export interface NodeSettings extends Partial<Pick<Node, 'name' | 'active' | 'opacity' | Position | Shape>> {
  /**
   * Prefab reads text as hex where the node already holds a Color.
   */
  color?: Color | string;
}

/** One `<node>` of a prefab. */
export class NodeData {
  constructor(
    readonly settings: NodeSettings,
    readonly components: readonly ComponentData[],
    readonly children: readonly NodeData[],
  ) {}
}
