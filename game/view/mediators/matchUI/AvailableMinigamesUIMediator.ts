/*
 * Feeds the slider of available minigames from three separate notification groups: the offer
 * itself, the multiplier colour and the golden ball skin. Traffic is one way, from notification to
 * view, since no view event is relayed here.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { MultiplierNotifications } from '#game/constants/game/MultiplierNotifications';
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { MediatorNames } from '#game/constants/MediatorNames';
import { AvailableMinigamesNotifications } from '#game/constants/matchUI/AvailableMinigamesNotifications';
import { TutorialTargetMediator } from '#game/view/mediators/tutorial/TutorialTargetMediator';
import type { AvailableMinigamesUIViewLogic } from '#game/view/vl/matchUI/lower/AvailableMinigamesUIViewLogic';

export class AvailableMinigamesUIMediator extends TutorialTargetMediator<AvailableMinigamesUIViewLogic> {
  static readonly NAME = MediatorNames.AVAILABLE_MINIGAMES_UI;

  constructor(view: AvailableMinigamesUIViewLogic) {
    super(AvailableMinigamesUIMediator.NAME, view);
  }

  protected override interests(): Interest[] {
    // Taken once when the interests are built, so the handlers below all act on the same view.
    const slider = this.viewLogic;
    return [
      on(AvailableMinigamesNotifications.SET_DATA, (offer) => slider.setData(offer)),
      on(MultiplierNotifications.MULTIPLIER_COLOR_UPDATED, (color) => slider.setColor(color)),
      on(GoldenSkinNotificiations.BALL_UPDATED, (skin) => {
        // One ball skin dresses two symbols, the pass and the gate shot minigame. Both calls are
        // needed, or the two icons would show different balls after an update.
        slider.setGoldenSkin(SlotSymbolType.PASS_MINIGAME, skin);
        slider.setGoldenSkin(SlotSymbolType.GATE_SHOT_MINIGAME, skin);
      }),
    ];
  }
}
