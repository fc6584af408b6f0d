import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { NodeEventType } from '#engine/core/events';

/** Shows the hand pointer while the mouse is over its node. */
export class HandCursor extends Component {
  private isShown = false;

  protected override onEnable(): void {
    this.node.on(NodeEventType.MOUSE_ENTER, this.show, this);
    this.node.on(NodeEventType.MOUSE_LEAVE, this.hide, this);
  }

  /** A button that vanishes under the mouse leaves no pointer behind. */
  protected override onDisable(): void {
    this.node.offOwner(this);
    if (this.isShown) this.hide();
  }

  private show(): void {
    this.isShown = true;
    engine.host.setCursor('pointer');
  }

  private hide(): void {
    this.isShown = false;
    engine.host.setCursor('default');
  }
}
