/*
 * Creates the match info window and gathers what it shows for one match type. The titles and point
 * rules come from FeatureProxy, the reward rows from the trophy configuration. Gaps in either
 * source become empty or undefined values, so the window can open with incomplete configuration.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import type { MatchInfoDescriptionParamsVO } from '#game/model/matchInfo/vo/MatchInfoDescriptionParamsVO';
import type { MatchInfoRewardLineVO } from '#game/model/matchInfo/vo/MatchInfoRewardLineVO';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { MatchInfoWindowMediator } from '#game/view/mediators/matchInfo/MatchInfoWindowMediator';
import { MatchInfoWindowViewLogic } from '#game/view/vl/matchInfo/MatchInfoWindowViewLogic';

const SCENARIO_NAME = ScenarioNames.MATCH_INFO_WINDOW_SCENARIO;

export class CreateMatchInfoWindowViewCommand extends SimpleCommand<MatchType> {
  private readonly features = this.facade.retrieveProxy(FeatureProxy);

  execute({ body: matchType }: Notification<MatchType>): void {
    const node = instantiateWindow(AssetsNames.MATCH_INFO_WINDOW, SCENARIO_NAME);
    // Without a node there is no view to register or fill.
    if (!node) return;
    const view = new MatchInfoWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new MatchInfoWindowMediator(view, SCENARIO_NAME));
    // The heading asks for its title with a line break as separator, while the description uses a
    // space to keep the name within a sentence.
    view.setData({
      matchType,
      title: this.features.getMatchTitle(matchType, '\n') ?? '',
      rewards: this.listRewards(matchType),
      description: this.describe(matchType),
    });
  }

  /**
   * A match type without a reward configuration gives an empty list. A row for place 1 without a
   * reward is kept and gets an empty rewards array, so the place still has its line.
   */
  private listRewards(matchType: MatchType): MatchInfoRewardLineVO[] {
    const rows = this.facade.retrieveProxy(TrophyProxy).getRewardConfig(matchType)?.rewards ?? [];
    return rows.map(({ place, placeRange, reward }) => ({ matchType, place, placeRange, rewards: reward ?? [] }));
  }

  /**
   * For a match type without a feature the empty object leaves the places and points undefined.
   * The Winners Cup title is looked up for every match type, not just its own.
   */
  private describe(matchType: MatchType): MatchInfoDescriptionParamsVO {
    const { topPlaces, promotion, demotion, pointsPerWin, pointsPerDraw, pointsPerLoss } =
      this.features.getFeatureByMatchType(matchType) ?? {};
    return {
      match: this.features.getMatchTitle(matchType, ' '),
      winnersCup: this.features.getMatchTitle(MatchType.WINNERS_CUP, ' '),
      topTeams: topPlaces,
      promotion,
      demotion,
      pointsPerWin,
      pointsPerDraw,
      pointsPerLoss,
    };
  }
}
