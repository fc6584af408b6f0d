/*
 * Shows how the player finished in an ended room, in one of two forms that hang on whether he
 * qualified for a reward. setData fills the texts and the reward list and then switches the parts
 * that belong to one form only. The single button raises the same event in both forms, so the
 * listener has to know whether it means claiming or closing.
 */
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { PenaltyRewardScreenViewVO } from '#game/model/penalty/vo/PenaltyRewardScreenViewVO';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractLobbyMatchScreenViewLogic } from '#game/view/vl/lobby/match/AbstractLobbyMatchScreenViewLogic';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';

/** The player's place in a room that has ended, and what it has paid. */
export class PenaltyRewardScreenViewLogic extends AbstractLobbyMatchScreenViewLogic {
  static readonly COLLECT_CLICKED = 'collectClicked';

  readonly type = MatchScreenType.PENALTY_REWARDS;

  private readonly body = this.viewData.require('Body');
  /**
   * The outer container is what setData shows or hides; the inner one of the same name holds the
   * list.
   */
  private readonly rewards = new RewardListViewLogic(this.body.require('RewardsContainer/RewardsContainer'));

  setData({ myPlace, rewards, qualified }: PenaltyRewardScreenViewVO): void {
    const caption = qualified ? 'scene.lobby.penaltyReward.claimButton' : 'scene.lobby.penaltyReward.closeButton';
    setLabel(this.body, 'YourPlace/Label', I18n.get('scene.lobby.penaltyReward.yourPlace', { value: myPlace ?? '-' }));
    setLabel(this.body, 'CollectButton/Label', I18n.get(caption));
    this.rewards.setData(rewards);
    // These three switches go together: a player who qualified sees rewards and burst, any other
    // sees the "not qualified" label instead.
    this.body.require('RewardsContainer').active = qualified;
    this.body.require('NotQualifiedLabel').active = !qualified;
    this.viewData.require('Burst').active = qualified;
  }

  override getFlyingIconSource(type: FlyingIconType, payload?: FlyingIconPayloadVO): FlyingIconTargetVO | undefined {
    // Icons start from this list only if the payload names the penalty room's reward list. With no
    // payload or another target the answer is undefined.
    return payload?.targetId === RewardListId.PENALTY_ROOM ? this.rewards.getFlyingIconSource(type) : undefined;
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('Body/CollectButton', PenaltyRewardScreenViewLogic.COLLECT_CLICKED);
  }
}
