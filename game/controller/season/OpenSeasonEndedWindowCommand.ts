/*
 * Creates the welcome window for the scenario of HandleSeasonEndedCommand, which has loaded the
 * asset by then, and registers its mediator.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { SeasonEndedWindowMediator } from '#game/view/mediators/season/SeasonEndedWindowMediator';
import { SeasonEndedWindowViewLogic } from '#game/view/vl/season/SeasonEndedWindowViewLogic';

export class OpenSeasonEndedWindowCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.SEASON_ENDED_WINDOW, ScenarioNames.SEASON_ENDED_SCENARIO);
    // Without a node there is nothing to show, and no mediator is registered.
    if (!node) return;
    // Read only now: after an announced end, the scenario's refresh has asked for the season anew.
    const { seasonNumber, currentLeague } = this.facade.retrieveProxy(SeasonProxy);
    const view = new SeasonEndedWindowViewLogic(node);
    // Filled before it is registered, so the window is complete when it is handed over.
    view.setData({ seasonId: seasonNumber, league: currentLeague });
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new SeasonEndedWindowMediator(view));
  }
}
