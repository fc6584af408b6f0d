import { NodeEventType } from '#engine/core/events';
import type { TouchEvent } from '#engine/input/TouchEvent';
import { rectContains } from '#engine/math/geometry';
import type { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';
import { Event, eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Reports the touches outside an open panel. It sees them first, but the control under the finger still gets them. */
export class ClickBackdropViewLogic extends ViewLogic {
  /** Comes with the `ClickBackdropVO`. */
  static readonly CLICKED = eventName<ClickBackdropVO>('backdropClicked');

  private data: ClickBackdropVO | undefined;

  setData(data?: ClickBackdropVO): void {
    this.data = data;
  }

  override free(): void {
    this.viewData.offOwner(this);
    super.free();
  }

  protected override registerListeners(): void {
    this.viewData.on(NodeEventType.TOUCH_START, this.onTouchStart, this, true);
  }

  private onTouchStart({ touch }: TouchEvent): void {
    if (!this.data || this.data.exceptedZones.some((zone) => rectContains(zone, touch.location))) return;
    this.dispatchEvent(new Event(ClickBackdropViewLogic.CLICKED, this.data));
  }
}
