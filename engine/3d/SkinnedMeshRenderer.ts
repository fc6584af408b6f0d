import type { Node } from '../core/Node';
import type { Transform } from '../math/Transform';
import { MeshRenderer } from './MeshRenderer';
import { SkeletalAnimation } from './SkeletalAnimation';

/** Bends its mesh with the bones of the nearest skeletal animation, on its node or above. */
export class SkinnedMeshRenderer extends MeshRenderer {
  get bones(): readonly Transform[] {
    for (let node: Node | undefined = this.node; node; node = node.parent) {
      const animation = node.getComponent(SkeletalAnimation);
      if (animation) return animation.bones;
    }
    return [];
  }
}
