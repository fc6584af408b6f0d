import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { Widget } from '#engine/ui/Widget';

/** On a canvas: keeps the listed widgets clear of the phone's notch and home bar. */
export class SaveAreaComponent extends Component {
  saveAreaAffectedWidgets: readonly Widget[] = [];

  /** The insets are in screen pixels. Each call adds them again. */
  setSaveArea(top: number, bottom: number): void {
    const unitsPerPixel = this.node.height / engine.view.frameSize.height;
    for (const widget of this.saveAreaAffectedWidgets) {
      if (widget.top !== undefined) widget.top += top * unitsPerPixel;
      if (widget.bottom !== undefined) widget.bottom += bottom * unitsPerPixel;
      Widget.alignTree(widget.node);
    }
  }
}
