/*
 * Builds the ranking window from its loaded asset, registers it and then has it filled, timed and
 * opened on a tab. The ranking itself is computed by the command behind UPDATE.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { QuickMatchRankingWindowMediator } from '#game/view/mediators/quickMatch/QuickMatchRankingWindowMediator';
import { QuickMatchRankingWindowViewLogic } from '#game/view/vl/quickMatch/QuickMatchRankingWindowViewLogic';

const SCENARIO_NAME = ScenarioNames.QUICK_MATCH_RANKING_WINDOW_SCENARIO;

export class CreateQuickMatchRankingWindowCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.QUICK_MATCH_WINDOW, SCENARIO_NAME);
    if (!node) return;
    const view = new QuickMatchRankingWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new QuickMatchRankingWindowMediator(view, SCENARIO_NAME));
    // The data comes back as a SET_DATA notification and not as a return value, so the mediator
    // has to be registered before this is sent. Outside a quick match no data follows.
    this.sendNotification(QuickMatchRankingWindowNotifications.UPDATE);
    view.updateTimer();
    view.openTab(true);
  }
}
