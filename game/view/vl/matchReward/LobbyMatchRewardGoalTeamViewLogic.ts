/*
 * Makes the heading above a team's goals, with its own node and a text that depends only on whose
 * team it is. Like the goal lines it goes into the same scroll list, so it counts as an item
 * there.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '../label/setLabel';
import { DynamicScrollItemViewLogic } from '../scroll/DynamicScrollItemViewLogic';

/** The line over one team's goals. */
export class LobbyMatchRewardGoalTeamViewLogic extends DynamicScrollItemViewLogic {
  readonly id = undefined;

  constructor(isMyTeam: boolean) {
    super(BundleAssetsLoader.instantiate(AssetsNames.MATCH_REWARD_GOAL_TEAM_LABEL));
    setLabel(
      this.viewData,
      'Label',
      I18n.get(isMyTeam ? 'scene.lobby.matchReward.yourTeam' : 'scene.lobby.matchReward.opponentTeam'),
    );
  }
}
