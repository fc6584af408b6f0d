/*
 * Links the store's view to the game. Product data, the active tab and the personal offer banner
 * come in as notifications, and a buy click goes out as one. It also serves as a source of flying
 * icons, telling where in the store an icon starts.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { StoreViewLogic } from '#game/view/vl/store/StoreViewLogic';

export class StoreMediator extends ViewLogicMediator<StoreViewLogic> implements FlyingIconSource {
  static readonly NAME = MediatorNames.STORE;

  constructor(view: StoreViewLogic) {
    super(StoreMediator.NAME, view);
  }

  /**
   * The icon type plays no part; the payload alone tells the view where to start. It may be
   * missing, and the result may be undefined, so callers need to handle both.
   */
  getFlyingIconSource(_type: FlyingIconType, payload?: FlyingIconPayloadVO): Point | undefined {
    return this.viewLogic.getFlyingIconSource(payload);
  }

  override onRegister(): void {
    this.relay(StoreViewLogic.PRODUCT_BUY_CLICKED, StoreNotifications.PRODUCT_CLICKED);
  }

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    return [
      on(StoreNotifications.SET_DATA, (data) => view.setData(data)),
      on(StoreNotifications.SET_ACTIVE_TAB, (tab) => view.setActiveTab(tab)),
      on(StoreNotifications.SET_PERSONAL_OFFER_BANNER, (offer) => view.setPersonalOffer(offer)),
      on(StoreNotifications.HIDE_PERSONAL_OFFER_BANNER, () => view.hidePersonalOffer()),
    ];
  }
}
