/*
 * Keeps the distance progress bar up to date and tells flying icons where on it to land. Data, the
 * current distance and the ball skin arrive as separate notifications, so the value can move
 * without the whole bar being set up again. The landing point is asked for directly through a
 * method call, not through a notification.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { MediatorNames } from '#game/constants/MediatorNames';
import { DistanceProgressBarNotifications } from '#game/constants/matchUI/DistanceProgressBarNotifications';
import type { FlyingIconDestination } from '#game/model/flyingIcon/FlyingIconDestination';
import { TutorialTargetMediator } from '#game/view/mediators/tutorial/TutorialTargetMediator';
import type { DistanceProgressBarViewLogic } from '#game/view/vl/matchUI/DistanceProgressBarViewLogic';

export class DistanceProgressBarMediator
  extends TutorialTargetMediator<DistanceProgressBarViewLogic>
  implements FlyingIconDestination
{
  static readonly NAME = MediatorNames.DISTANCE_PROGRESS_BAR;

  constructor(view: DistanceProgressBarViewLogic) {
    super(DistanceProgressBarMediator.NAME, view);
  }

  /**
   * The view works out the point from the icon type. It may be undefined, so the caller has to
   * cope with an icon that has no place to land on this bar.
   */
  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    return this.viewLogic.getFlyingIconDestination(type);
  }

  protected override interests(): Interest[] {
    return [
      on(DistanceProgressBarNotifications.SET_DATA, (data) => this.viewLogic.setData(data)),
      on(DistanceProgressBarNotifications.SET_VALUE, (distance) => this.viewLogic.setValue(distance)),
      on(GoldenSkinNotificiations.BALL_UPDATED, (skin) => this.viewLogic.loadBallGoldenSkin(skin)),
    ];
  }
}
