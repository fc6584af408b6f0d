/*
 * Connects the navigation bar with the overlay screens it opens. A button click asks for a change
 * of screen, and the bar takes on its new state when SET_ACTIVE_OVERLAY_SCREEN comes in. It also
 * serves as a place where flying icons can land.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { FlyingIconDestination } from '#game/model/flyingIcon/FlyingIconDestination';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { LobbyNavigationBarViewLogic } from '#game/view/vl/lobby/navigationBar/LobbyNavigationBarViewLogic';

export class NavigationBarUIMediator
  extends ViewLogicMediator<LobbyNavigationBarViewLogic>
  implements FlyingIconDestination
{
  static readonly NAME = MediatorNames.NAVIGATION_BAR_UI;

  constructor(view: LobbyNavigationBarViewLogic) {
    super(NavigationBarUIMediator.NAME, view);
  }

  /**
   * Undefined is a valid answer here, so the caller has to be ready for an icon type without a
   * place on the bar.
   */
  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    return this.viewLogic.getFlyingIconDestination(type);
  }

  /**
   * The request is the same one that a screen's close button sends with NONE. The bar thus follows
   * a screen closed elsewhere too, since it listens to the switch and not to its own clicks.
   */
  override onRegister(): void {
    this.relay(
      LobbyNavigationBarViewLogic.BUTTON_CLICKED,
      LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED,
    );
  }

  protected override interests(): Interest[] {
    const bar = this.viewLogic;
    return [
      on(LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN, (state) => bar.setState(state)),
      on(LobbySceneNotifications.SET_LOWER_UI_ACTIVE, (active) => bar.setActive(active)),
      on(LobbySceneNotifications.UPDATE_NAVIGATION_BAR_NOTIFICATION, (badge) => bar.setNotification(badge)),
      on(LobbySceneNotifications.SET_NAVIGATION_BAR_DATA, (data) => bar.setData(data)),
    ];
  }
}
