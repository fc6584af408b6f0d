import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { Widget } from '#engine/ui/Widget';

/** On a canvas: keeps the listed widgets clear of the phone's notch and home bar. */
export class SaveAreaComponent extends Component {
  saveAreaAffectedWidgets: readonly Widget[] = [];

  /** In canvas units. */
  private readonly insets = { top: 0, bottom: 0 };

  /** The insets are in screen pixels. Each call adds them again. */
  setSaveArea(top: number, bottom: number): void {
    const unitsPerPixel = this.node.height / engine.view.frameSize.height;
    const added = { top: top * unitsPerPixel, bottom: bottom * unitsPerPixel };
    this.insets.top += added.top;
    this.insets.bottom += added.bottom;
    for (const widget of this.saveAreaAffectedWidgets) this.keepClear(widget, added);
  }

  /** Also for a widget that joins the canvas later. */
  keepClear(widget: Widget, { top, bottom } = this.insets): void {
    if (widget.top !== undefined) widget.top += top;
    if (widget.bottom !== undefined) widget.bottom += bottom;
    Widget.alignTree(widget.node);
  }
}
