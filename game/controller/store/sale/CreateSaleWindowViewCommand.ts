/*
 * Builds the sale window from its loaded asset, registers its mediator and fills it with the
 * store's current promotion. The view and the mediator share one scenario name, the same that the
 * window's buy and close commands continue.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { SaleWindowMediator } from '#game/view/mediators/store/SaleWindowMediator';
import { SaleWindowViewLogic } from '#game/view/vl/store/SaleWindowViewLogic';

const SCENARIO_NAME = ScenarioNames.SALE_WINDOW_SCENARIO;

export class CreateSaleWindowViewCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.SALE_WINDOW, SCENARIO_NAME);
    // Without a node there is nothing to register or fill.
    if (!node) return;
    const view = new SaleWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new SaleWindowMediator(view, SCENARIO_NAME));
    const { promotion, promotionEndTs } = this.facade.retrieveProxy(StoreProxy);
    // With no promotion in the store, both values fall back to 0.
    view.setData({ promotionValue: promotion ?? 0, promotionEndTs: promotionEndTs ?? 0 });
  }
}
