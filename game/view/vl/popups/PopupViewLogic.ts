import type { Node } from '#engine/core/Node';
import { Event } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Base of the popups' views. A child named "CloseButton" closes the popup. */
export class PopupViewLogic extends ViewLogic {
  static readonly EVENT_CLOSE = 'popupViewLogicClose';

  /** Off: the popup goes under the scene's root instead. */
  addToCanvas = true;

  constructor(node: Node) {
    super(node);
    if (node.find('CloseButton')) this.onTap('CloseButton', this.close);
  }

  /** Called once the popup is in the scene, which may be long after it was opened. */
  onAddedToStage(): void {}

  protected close(): void {
    this.dispatchEvent(new Event(PopupViewLogic.EVENT_CLOSE));
  }
}
