/*
 * Drives the score bar. Score updates, goods brought by icons, visibility and the glove skin come
 * in as notifications and go to the view, while the back button goes out as one. Other code can
 * also ask directly for a shown value or for the point an icon should fly to.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Vec3 } from '#engine/math/Vec3';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { ScoreViewLogic } from '#game/view/vl/score/ScoreViewLogic';

export class ScoreMediator extends ViewLogicMediator<ScoreViewLogic> {
  static readonly NAME = MediatorNames.SCORE;

  constructor(view: ScoreViewLogic) {
    super(ScoreMediator.NAME, view);
  }

  /** What the counter holds, which lags behind the balance while icons are in the air. */
  getValue(type: GoodsType): number | undefined {
    // Undefined is a possible answer, so callers must not treat the result as a number unchecked.
    return this.viewLogic.getValue(type);
  }

  /**
   * The view decides where icons of this type land; a caller must be ready for undefined, when
   * there is no destination.
   */
  getFlyingIconDestination(type: FlyingIconType): Vec3 | undefined {
    return this.viewLogic.getFlyingIconDestination(type);
  }

  override onRegister(): void {
    this.relay(ScoreViewLogic.BACK_BUTTON_CLICKED, ScoreNotifications.BACK_BUTTON_CLICKED);
  }

  override onRemove(): void {
    // The view is freed together with its mediator, so it should not be used through a kept
    // reference afterwards.
    this.viewLogic.free();
  }

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    return [
      on(ScoreNotifications.UPDATE_SCORE_MEDIATOR, (score) => view.updateData(score)),
      on(ScoreNotifications.SET_VISIBLE, (visible) => view.setVisible(visible)),
      on(ScoreNotifications.ADD_GOODS_VIA_ICON, (icon) => view.addGoodsViaIcon(icon)),
      on(ScoreNotifications.UPDATE_COUNTER, (goods) => view.updateCounter(goods)),
      on(ScoreNotifications.SET_BUTTON_ACTIVE, (active) => view.setBackButtonActive(active)),
      on(GoldenSkinNotificiations.GLOVE_UPDATED, (skin) => view.loadGloveGoldenSkin(skin)),
    ];
  }
}
