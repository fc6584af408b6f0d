import type { Node } from '#engine/core/Node';
import { eventName } from '#game/utils/Event';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Base of the things of which the player picks one: a picture in a grid, a colour in a palette. */
export abstract class TeamCreationChoiceViewLogic extends ViewLogic {
  /** Comes with the id. */
  static readonly CLICKED = eventName<number>('clicked');

  constructor(
    node: Node,
    readonly id: number,
  ) {
    super(node);
    this.dispatchOnTap(node, TeamCreationChoiceViewLogic.CLICKED, () => id);
  }

  setSelected(isSelected: boolean): void {
    this.viewData.requireComponent(MultiSpriteComponent, 'Frame').selectedSprite = Number(isSelected);
  }
}
