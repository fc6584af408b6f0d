import { Component } from '#engine/core/Component';
import type { Node } from '#engine/core/Node';

/** On the root that each popup is shown in. */
export class PopupRootComponent extends Component {
  /** Dims the screen and blocks touches. */
  popupOverlay!: Node;
  /** Holds the popup. */
  activePopup!: Node;

  showPopupOverlay(): void {
    this.popupOverlay.active = true;
  }

  hidePopupOverlay(): void {
    this.popupOverlay.active = false;
  }

  setPopupContent(node: Node): void {
    this.clearPopupContent();
    this.activePopup.addChild(node);
  }

  clearPopupContent(): void {
    this.activePopup.removeAllChildren();
  }
}
