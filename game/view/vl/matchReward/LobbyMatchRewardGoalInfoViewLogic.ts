/*
 * Makes one line of the goal list, complete on construction: it instantiates its own node and
 * fills it from the goal. There is no way to set new data, so a changed list needs new lines.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoalInfoVO } from '#game/model/game/vo/GoalInfoVO';
import { I18n } from '#game/utils/I18n';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { AvatarLoader } from '../avatar/AvatarLoader';
import { setLabel } from '../label/setLabel';
import { DynamicScrollItemViewLogic } from '../scroll/DynamicScrollItemViewLogic';

/** One goal: who scored it, from how far, and when. */
export class LobbyMatchRewardGoalInfoViewLogic extends DynamicScrollItemViewLogic {
  readonly id = undefined;

  constructor({ mainPlayer, distance, minute, isMyTeam }: GoalInfoVO) {
    super(BundleAssetsLoader.instantiate(AssetsNames.MATCH_REWARD_GOAL_INFO));
    const line = this.viewData;
    // A distance of 20 in minute 63 reads as the name, a bar, 20 with the translated unit, then
    // 63'.
    setLabel(this.viewData, 'Label', `${mainPlayer.name} | ${distance}${I18n.get('score.distance')}, ${minute}'`);
    new AvatarLoader(line.require('Avatar/Mask/Sprite'), line.require('Avatar/Premium')).load(mainPlayer.avatar);
    // Sprite 0 is the back for the player's own team and sprite 1 the one for the opponent.
    line.requireComponent(MultiSpriteComponent, 'Background').selectedSprite = isMyTeam ? 0 : 1;
  }
}
