/*
 * Creates and registers the trophy reward window and fills it with the trophy being claimed. The
 * claim in TrophyProxy gives season and type, which lead to the trophy itself, and also carries
 * the rewards from the server's answer.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { TrophyRewardWindowMediator } from '#game/view/mediators/trophy/TrophyRewardWindowMediator';
import { TrophyRewardWindowViewLogic } from '#game/view/vl/trophy/TrophyRewardWindowViewLogic';
import { instantiateWindow } from '../ui/windowSteps';

const SCENARIO_NAME = ScenarioNames.TROPHY_REWARD_SCENARIO;

export class CreateTrophyRewardWindowViewCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.TROPHY_REWARD_WINDOW, SCENARIO_NAME);
    if (!node) return;
    const view = new TrophyRewardWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new TrophyRewardWindowMediator(view, SCENARIO_NAME));

    const trophies = this.facade.retrieveProxy(TrophyProxy);
    const claim = trophies.claimingTrophy;
    // Without a claim the lookup is skipped and trophy is undefined.
    const trophy = claim && trophies.getTrophy(claim.season, claim.type);
    if (!trophy) return;
    // The trophy is spread first, so the title, avatar view and rewards below replace fields of
    // the same name. A trophy without a team avatar shows the default one.
    view.setData({
      ...trophy,
      title: this.facade.retrieveProxy(FeatureProxy).getMatchTitle(trophy.type, ' ') ?? '',
      teamAvatar: trophy.teamAvatar?.createView() ?? TeamAvatarVO.DEFAULT_VIEW,
      rewards: claim.rewards ?? [],
    });
  }
}
