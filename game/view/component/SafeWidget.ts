import { Widget } from '#engine/ui/Widget';
import { SaveAreaComponent } from './SaveAreaComponent';

/** For what a window holds to its edge. A window covers the whole screen; this counts from the notch and the home bar. */
export class SafeWidget extends Widget {
  protected override onLoad(): void {
    for (let node = this.node.parent; node; node = node.parent) node.getComponent(SaveAreaComponent)?.keepClear(this);
    super.onLoad();
  }
}
