/*
 * Shows the energy reward window of the store and continues the scenario named at construction
 * when its button is clicked. A notification can lock or unlock the view in the meantime.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { StoreEnergyRewardWindowNotifications } from '#game/constants/store/StoreEnergyRewardWindowNotifications';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { StoreEnergyRewardWindowViewLogic } from '#game/view/vl/store/StoreEnergyRewardWindowViewLogic';

export class StoreEnergyRewardWindowMediator extends AbstractWindowAnimatedUIMediator<StoreEnergyRewardWindowViewLogic> {
  static readonly NAME = MediatorNames.STORE_ENERGY_REWARD_WINDOW;

  constructor(view: StoreEnergyRewardWindowViewLogic, scenarioName: string) {
    super(StoreEnergyRewardWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    super.onRegister();
    this.view.addEventListener(StoreEnergyRewardWindowViewLogic.BUTTON_CLICKED, this.continueScenario, this);
  }

  protected override interests(): Interest[] {
    // Adds the lock to the base's interests instead of replacing them. The flag goes to the view
    // as it is, so one notification serves both locking and unlocking.
    return [
      ...super.interests(),
      on(StoreEnergyRewardWindowNotifications.SET_LOCKED, (locked) => this.view.setLocked(locked)),
    ];
  }
}
