/*
 * Shows or hides a question about a transfer and hands back, on confirmation, the type it was
 * asked with. The type lives from one `setState` call to the next.
 */
import type { TransferType } from '#game/constants/team/TransferType';
import { eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

export class TeamTransferConfirmationWindowViewLogic extends ViewLogic {
  static readonly CONFIRM_CLICKED = eventName<TransferType | undefined>('confirmClicked');
  static readonly CANCEL_CLICKED = 'cancelClicked';

  private type: TransferType | undefined;

  setState(visible: boolean, type?: TransferType): void {
    this.viewData.active = visible;
    // Hiding without a type also forgets the last one.
    this.type = type;
  }

  protected override registerListeners(): void {
    // The type is read through a function at the tap, because it is not yet known when the
    // listener is registered.
    this.dispatchOnTap('ConfirmButton', TeamTransferConfirmationWindowViewLogic.CONFIRM_CLICKED, () => this.type);
    this.dispatchOnTap('CancelButton', TeamTransferConfirmationWindowViewLogic.CANCEL_CLICKED);
  }
}
