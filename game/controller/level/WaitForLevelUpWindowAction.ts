import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PauseScenarioModelAction } from '#game/model/actions/PauseScenarioModelAction';

/** A pause that the window ends. When the window failed to load, the rewards are paid without it. */
export class WaitForLevelUpWindowAction extends PauseScenarioModelAction {
  override execute(): void {
    super.execute();
    if (!facade.hasMediator(MediatorNames.LEVEL_UP_POPUP)) this.continue();
  }
}
