import type { Node } from '#engine/core/Node';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';

/** Of a node's two pictures, the first is in the colour of the player's team and the second in the opponent's. */
export function showTeam(node: Node, isMyTeam: boolean): void {
  node.requireComponent(MultiSpriteComponent).selectedSprite = isMyTeam ? 0 : 1;
}
