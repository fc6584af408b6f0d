import { Label } from '#engine/text/Label';
import { ViewLogic } from '../core/ViewLogic';

/** A badge with a count, shown only while there is something to count. */
export class NotificationIconViewLogic extends ViewLogic {
  private readonly label = this.viewData.requireComponent(Label, 'Label');

  setNotificationCount(count: number): void {
    this.viewData.active = count > 0;
    if (count > 0) this.label.string = String(count);
  }
}
