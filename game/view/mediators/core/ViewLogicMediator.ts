import { Mediator } from '#engine/framework/Mediator';
import type { ViewLogic } from '../../vl/core/ViewLogic';

export class ViewLogicMediator<View extends ViewLogic = ViewLogic> extends Mediator<View> {
  get viewLogic(): View {
    return this.viewComponent;
  }
}
