/*
 * Shows the slot bonuses and reports a click on their info button. Bonus data and the ball skin
 * come in as notifications and go straight to the view.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { MediatorNames } from '#game/constants/MediatorNames';
import { SlotBonusUINotifications } from '#game/constants/matchUI/SlotBonusUINotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { SlotBonusUIViewLogic } from '#game/view/vl/matchUI/lower/SlotBonusUIViewLogic';

export class SlotBonusUIMediator extends ViewLogicMediator<SlotBonusUIViewLogic> {
  static readonly NAME = MediatorNames.SLOT_BONUS_UI;

  constructor(view: SlotBonusUIViewLogic) {
    super(SlotBonusUIMediator.NAME, view);
  }

  override onRegister(): void {
    // No source is named, so the click is expected from this mediator's own view.
    this.relay(SlotBonusUIViewLogic.INFO_CLICKED, SlotBonusUINotifications.INFO_CLICKED);
  }

  protected override interests(): Interest[] {
    // The skin has its own handler, so a new ball skin can be applied without sending the bonuses
    // again.
    return [
      on(SlotBonusUINotifications.SET_DATA, (bonuses) => this.viewLogic.setData(bonuses)),
      on(GoldenSkinNotificiations.BALL_UPDATED, (skin) => this.viewLogic.updateBallGoldenSkin(skin)),
    ];
  }
}
