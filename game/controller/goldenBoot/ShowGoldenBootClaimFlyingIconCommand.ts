/*
 * Turns a claimed reward into one flying icon and lets the claim's scenario go on when the flight
 * is over. The kind of reward decides how the icon is made: from its goods, from a stand-alone
 * shield or from a skin picture. A reward that yields no icon continues the scenario at once, so
 * the pause set by the claim's response handler ends either way.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import type { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { CreateFlyingIconVO } from '#game/model/flyingIcon/vo/CreateFlyingIconVO';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { GoldenSkinUtils } from '#game/model/goldenBoot/GoldenSkinUtils';
import type { GoldenBootClaimedRewardVO } from '#game/model/goldenBoot/vo/GoldenBootClaimedRewardVO';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { GoldenBootRewardVO } from '#game/model/goldenBoot/vo/GoldenBootRewardVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { LobbyMatchScreenMediator } from '#game/view/mediators/lobby/match/LobbyMatchScreenMediator';
import { rewardScenarioName } from './rewardScenarioName';

export class ShowGoldenBootClaimFlyingIconCommand extends SimpleCommand<GoldenBootClaimedRewardVO> {
  private readonly game = this.facade.retrieveProxy(GameProxy);

  execute({ body: { reward, identifier } }: Notification<GoldenBootClaimedRewardVO>): void {
    const icon = reward && this.createIcon(reward, identifier);
    if (!icon) {
      // Without this the claim's scenario would stay paused, as there is no icon to continue it.
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, rewardScenarioName(identifier));
      return;
    }
    // The same name that the response handler gave its scenario, derived from the same identifier.
    icon.continueScenario = rewardScenarioName(identifier);
    // The mediator is looked up when the function is called, not now. If the match screen is gone
    // by then, the source is undefined.
    icon.sourceFunction = (type) =>
      this.facade.retrieveMediator(LobbyMatchScreenMediator)?.getFlyingIconSource(type, icon.payload);
    this.sendNotification(FlyingIconNotifications.SHOW, icon);
  }

  /**
   * Returns nothing usable when the reward lacks the data its type needs, or has a type not listed
   * here. The caller treats null and undefined alike.
   */
  private createIcon(
    { type, goodsReward, skin }: GoldenBootRewardVO,
    identifier: GoldenBootRewardIdentifierVO,
  ): CreateFlyingIconVO | null | undefined {
    const iconOf = (goods: GoodsRewardVO) => this.game.createGoldenBootRewardFlyingIcon(goods, identifier);
    switch (type) {
      case GoldenBootRewardType.GOODS:
        return goodsReward && iconOf(goodsReward);
      case GoldenBootRewardType.LEVEL_UP:
        // Starts from the goods icon and overwrites its type and count in place. A reward with a
        // value of 50 still flies as a single level-up icon.
        return goodsReward && Object.assign(iconOf(goodsReward), { type: FlyingIconType.LEVEL_UP, count: 1 });
      case GoldenBootRewardType.EXTRA_SHIELD:
        // The goods are made up for the display, so one shield flies whatever count the reward
        // has.
        return iconOf({ type: GoodsType.SHIELD, value: 1 });
      case GoldenBootRewardType.UNLOCK_SKIN:
        return skin && this.createSkinIcon(skin, identifier);
    }
  }

  /**
   * Season and version must match those used to load the skin's assets, as the picture is looked
   * up among those already loaded. The default address is passed along beside the one found.
   */
  private createSkinIcon(skin: GoldenSkinItem, identifier: GoldenBootRewardIdentifierVO): CreateFlyingIconVO {
    const { season, version } = this.facade.retrieveProxy(GoldenBootProxy).createSkinMetaData();
    const url = GoldenSkinUtils.findLoadedUrl(skin, season, GoldenSkinViewType.SCORE, version);
    const defaultUrl = GoldenSkinUtils.createDefaultUrl(skin, GoldenSkinViewType.SCORE);
    return this.game.createSkinFlyingIcon(url, defaultUrl, identifier, skin);
  }
}
