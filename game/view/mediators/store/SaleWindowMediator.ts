/*
 * Passes the buy and close clicks of the sale window on as notifications and leaves the purchase
 * and the closing to their handlers.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { SaleWindowNotifications } from '#game/constants/store/SaleWindowNotifications';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { SaleWindowViewLogic } from '#game/view/vl/store/SaleWindowViewLogic';

export class SaleWindowMediator extends AbstractWindowAnimatedUIMediator<SaleWindowViewLogic> {
  static readonly NAME = MediatorNames.SALE_WINDOW;

  constructor(view: SaleWindowViewLogic, scenarioName: string) {
    super(SaleWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    // Runs the base's registration before the relays are added; the override would otherwise drop
    // it.
    super.onRegister();
    this.relay(SaleWindowViewLogic.BUY_CLICKED, SaleWindowNotifications.BUY_CLICKED);
    this.relay(SaleWindowViewLogic.CLOSE_CLICKED, SaleWindowNotifications.CLOSE_CLICKED);
  }
}
