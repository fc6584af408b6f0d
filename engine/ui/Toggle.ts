import { Component } from '../core/Component';
import { NodeEventType } from '../core/events';
import type { Node } from '../core/Node';
import { watchFields } from '../core/watchFields';

/** A check box: a tap on its node flips it. */
export class Toggle extends Component {
  /** Emitted on the node, with the toggle, after a tap has flipped it. Writing `isChecked` emits nothing. */
  static readonly TOGGLED = 'toggle';

  isChecked = false;
  /** Shown exactly while checked. */
  checkMark: Node | undefined = undefined;

  static {
    watchFields(Toggle, ['isChecked', 'checkMark'], (toggle) => toggle.showState());
  }

  protected override onEnable(): void {
    this.node.on(NodeEventType.TOUCH_END, this.onTap, this);
  }

  protected override onDisable(): void {
    this.node.offOwner(this);
  }

  private onTap(): void {
    this.isChecked = !this.isChecked;
    this.node.emit(Toggle.TOGGLED, this);
  }

  private showState(): void {
    if (this.checkMark) this.checkMark.active = this.isChecked;
  }
}
