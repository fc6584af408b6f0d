/*
 * Stands between the flying icons' view and the game: notifications create icons, remove them by
 * type or change their skin, and the view reports back when a flight ends or an awaited icon is
 * gone.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { FlyingIconManagerViewLogic } from '#game/view/vl/flyingIcon/FlyingIconManagerViewLogic';

export class FlyingIconManagerMediator extends ViewLogicMediator<FlyingIconManagerViewLogic> {
  static readonly NAME = MediatorNames.FLYING_ICON_MANAGER;

  constructor(view: FlyingIconManagerViewLogic) {
    super(FlyingIconManagerMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(FlyingIconManagerViewLogic.ICON_MOVEMENT_COMPLETED, FlyingIconNotifications.MOVEMENT_COMPLETED);
    // The event's data becomes the name of the scenario to continue, so different icons can
    // release different scenarios through this one line.
    this.relay(FlyingIconManagerViewLogic.AWAITED_ICON_REMOVED, ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME);
  }

  /**
   * A golden skin is set per icon type: the glove's goes to the SHIELD icons and the ball's to the
   * GOAL_POINTS icons. The two pairs must not be swapped, as both go through the same method.
   */
  protected override interests(): Interest[] {
    const view = this.viewLogic;
    return [
      on(FlyingIconNotifications.CREATE_ICON, (flight) => view.showIcon(flight)),
      on(FlyingIconNotifications.DESTROY_ICONS, (type) => view.removeIconsByType(type)),
      on(GoldenSkinNotificiations.GLOVE_UPDATED, (skin) => view.setGoldenSkin(FlyingIconType.SHIELD, skin)),
      on(GoldenSkinNotificiations.BALL_UPDATED, (skin) => view.setGoldenSkin(FlyingIconType.GOAL_POINTS, skin)),
    ];
  }
}
