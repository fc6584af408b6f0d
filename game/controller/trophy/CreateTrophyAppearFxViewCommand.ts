/*
 * Creates the view in which new trophies appear and registers its mediator as a window of the
 * trophy scenario. The animations follow as separate notifications from that scenario.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { TrophyAppearFxMediator } from '#game/view/mediators/trophy/TrophyAppearFxMediator';
import { TrophyAppearFxViewLogic } from '#game/view/vl/trophy/TrophyAppearFxViewLogic';
import { instantiateWindow } from '../ui/windowSteps';

export class CreateTrophyAppearFxViewCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.TROPHY_APPEAR_FX, ScenarioNames.TROPHY_APPEAR_FX_SCENARIO);
    // Without a node no mediator is registered, and the command ends quietly.
    if (!node) return;
    const view = new TrophyAppearFxViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new TrophyAppearFxMediator(view));
  }
}
