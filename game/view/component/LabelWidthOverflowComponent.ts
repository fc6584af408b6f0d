import { Component } from '#engine/core/Component';
import { NodeEventType } from '#engine/core/events';
import { Label } from '#engine/text/Label';
import { NodeUtils } from '#game/utils/NodeUtils';

/** Lets its node's label grow with its text up to `maxWidth`; from there on the text shrinks. */
export class LabelWidthOverflowComponent extends Component {
  /** A label emits it by itself whenever its text changes. */
  static readonly STRING_UPDATE = NodeEventType.STRING_UPDATE;

  private _maxWidth = 0;

  get maxWidth(): number {
    return this._maxWidth;
  }
  set maxWidth(value: number) {
    this._maxWidth = value;
    this.fitLabel();
  }

  protected override onLoad(): void {
    this.node.on(LabelWidthOverflowComponent.STRING_UPDATE, this.fitLabel, this);
    this.fitLabel();
  }

  protected override onEnable(): void {
    this.fitLabel();
  }

  protected override onDestroy(): void {
    this.node.offOwner(this);
  }

  private fitLabel(): void {
    NodeUtils.updateLabelOverflowSize(this.node.requireComponent(Label), this._maxWidth);
  }
}
