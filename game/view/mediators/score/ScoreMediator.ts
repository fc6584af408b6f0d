import type { Notification } from '#engine/framework/Notification';
import type { Vec3 } from '#engine/math/Vec3';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import type { FlyingGoodsIconVO } from '#game/model/flyingIcon/vo/FlyingGoodsIconVO';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { ScoreViewLogic } from '#game/view/vl/score/ScoreViewLogic';

export class ScoreMediator extends ViewLogicMediator<ScoreViewLogic> {
  static readonly NAME = MediatorNames.SCORE;

  constructor(view: ScoreViewLogic) {
    super(ScoreMediator.NAME, view);
  }

  /** What the counter holds, which lags behind the balance while icons are in the air. */
  getValue(type: GoodsType): number | undefined {
    return this.viewLogic.getValue(type);
  }

  getFlyingIconDestination(type: FlyingIconType): Vec3 | undefined {
    return this.viewLogic.getFlyingIconDestination(type);
  }

  override onRegister(): void {
    this.relay(ScoreViewLogic.BACK_BUTTON_CLICKED, ScoreNotifications.BACK_BUTTON_CLICKED);
  }

  override onRemove(): void {
    this.viewLogic.free();
  }

  override listNotificationInterests(): string[] {
    return [
      ScoreNotifications.UPDATE_SCORE_MEDIATOR,
      ScoreNotifications.SET_VISIBLE,
      ScoreNotifications.ADD_GOODS_VIA_ICON,
      ScoreNotifications.UPDATE_COUNTER,
      ScoreNotifications.SET_BUTTON_ACTIVE,
      GoldenSkinNotificiations.GLOVE_UPDATED,
    ];
  }

  override handleNotification({ name, body }: Notification): void {
    const view = this.viewLogic;
    switch (name) {
      case ScoreNotifications.UPDATE_SCORE_MEDIATOR:
        view.updateData(body as ScoreViewVO);
        break;
      case ScoreNotifications.SET_VISIBLE:
        view.setVisible(body as boolean);
        break;
      case ScoreNotifications.ADD_GOODS_VIA_ICON:
        view.addGoodsViaIcon(body as FlyingGoodsIconVO);
        break;
      case ScoreNotifications.UPDATE_COUNTER:
        view.updateCounter(body as GoodsRewardVO);
        break;
      case ScoreNotifications.SET_BUTTON_ACTIVE:
        view.setBackButtonActive(body as boolean);
        break;
      case GoldenSkinNotificiations.GLOVE_UPDATED:
        view.loadGloveGoldenSkin(body as GoldenSkinVO | undefined);
        break;
    }
  }
}
