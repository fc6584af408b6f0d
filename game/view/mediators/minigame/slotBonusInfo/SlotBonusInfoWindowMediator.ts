/*
 * Ties the slot bonus info window to the scenario named by whoever creates it: a click on back
 * continues that scenario.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { SlotBonusInfoWindowViewLogic } from '#game/view/vl/minigame/slotBonusInfo/SlotBonusInfoWindowViewLogic';

export class SlotBonusInfoWindowMediator extends AbstractWindowAnimatedUIMediator<SlotBonusInfoWindowViewLogic> {
  static readonly NAME = MediatorNames.SLOT_BONUS_INFO_WINDOW;

  constructor(view: SlotBonusInfoWindowViewLogic, scenarioName: string) {
    super(SlotBonusInfoWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    // The override replaces the base method, so without this call the base's own registration work
    // would be skipped.
    super.onRegister();
    this.view.addEventListener(SlotBonusInfoWindowViewLogic.BACK_CLICKED, this.continueScenario, this);
  }
}
