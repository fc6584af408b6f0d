/*
 * Books a claimed reward into the proxies first and only then runs the scenario that shows it, so
 * the balances do not depend on the animation. The identifier stored when the claim was sent links
 * the answer to its place on the track. It also gives the scenario its name, by which the flying
 * icon continues it. A level-up is offered as the last step, after the celebration.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoldenBootNotifications } from '#game/constants/goldenBoot/GoldenBootNotifications';
import { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { showLevelUpWhenFree } from '#game/controller/level/showLevelUpWhenFree';
import { creditClaim } from '#game/controller/score/creditClaim';
import type { Steps } from '#game/model/actions/steps';
import { blockInputs, call, pause, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { ClaimGoldenBootRewardResponseVO } from '#game/model/goldenBoot/vo/ClaimGoldenBootRewardResponseVO';
import type { GoldenBootClaimedRewardVO } from '#game/model/goldenBoot/vo/GoldenBootClaimedRewardVO';
import type { GoldenBootRewardVO } from '#game/model/goldenBoot/vo/GoldenBootRewardVO';
import { createLoadInventoryActions } from '#game/model/loading/createLoadInventoryActions';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { rewardScenarioName } from './rewardScenarioName';

const { GoldenBoot } = LobbySceneNotifications;
const { EXTRA_SHIELD, UNLOCK_SKIN } = GoldenBootRewardType;

/** Credits a reward and flies it to its counter. The next claim may start while it flies. */
export class HandleGoldenBootClaimRewardResponseCommand extends SimpleCommand<ClaimGoldenBootRewardResponseVO> {
  private readonly goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);

  execute({ body: answer }: Notification<ClaimGoldenBootRewardResponseVO>): void {
    const { reward, stamina, levelUp } = answer;
    // Taken and cleared at once, so that the next claim can store its own identifier while this
    // reward is still flying. From here on only the local copy is used.
    const identifier = this.goldenBoot.currentRewardClaimingIdentifier;
    this.goldenBoot.currentRewardClaimingIdentifier = null;

    // Handles shields and skins. Goods are credited by the call below it, which gets an empty list
    // when the answer holds none.
    if (reward) this.unlock(reward);
    // An answer without the energy leaves its countdown alone too.
    creditClaim(reward?.goodsReward ? [reward.goodsReward] : [], stamina == null ? { levelUp } : answer);
    // Marks the reward as claimed on the track, before the notification icon's count is refreshed.
    if (identifier) this.goldenBoot.claimReward(identifier);
    this.sendNotification(GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT);
    // The name is derived from the identifier, so claims that overlap can each be continued on
    // their own. Without an identifier the scenario has no name and no pause: it refreshes the
    // score view and goes on to the level-up.
    runScenario({
      name: identifier ? rewardScenarioName(identifier) : undefined,
      steps: [
        // Without one, the season has ended while the claim was out, and has taken its track with it.
        identifier ? this.celebrate({ identifier, reward }) : send(ScoreNotifications.UPDATE_VIEW_SCORE),
        call(showLevelUpWhenFree),
      ],
    });
  }

  /**
   * Reward types other than these two change nothing here.
   */
  private unlock({ type, count = 0, skin }: GoldenBootRewardVO): void {
    const player = this.facade.retrieveProxy(PlayerProxy);
    // The count replaces the earlier number of extra shields and is not added to it; a missing
    // count sets 0. The shields expire with the season.
    if (type === EXTRA_SHIELD) {
      player.extraShields = count;
      player.extraShieldExpiresAt = this.facade.retrieveProxy(SeasonProxy).seasonEnd;
    } else if (type === UNLOCK_SKIN && skin) {
      player.addInventoryItem(skin);
    }
  }

  /**
   * Works without a reward too: the claim is still shown on the track and the pause is still
   * entered, but the optional steps drop out.
   */
  private celebrate(claimed: GoldenBootClaimedRewardVO): Steps {
    const { identifier, reward } = claimed;
    const { season, version } = this.goldenBoot.createSkinMetaData();
    // A skin's assets are loaded before its icon flies, because the icon looks for an already
    // loaded picture. Input is blocked for that load only and is free again during the flight. The
    // pause ends when ShowGoldenBootClaimFlyingIconCommand, which takes the same body, has the
    // scenario continued. The score view or the skins are refreshed only after that, once the icon
    // has landed.
    return [
      send(GoldenBoot.CLAIM_REWARD, identifier),
      reward?.skin && [
        blockInputs(OverlayRequests.GOLDEN_BOOT_CLAIM),
        createLoadInventoryActions(reward.skin, season, version),
        unblockInputs(OverlayRequests.GOLDEN_BOOT_CLAIM),
      ],
      pause(GoldenBootNotifications.SHOW_FLYING_ICON, claimed),
      reward?.type === EXTRA_SHIELD && send(ScoreNotifications.UPDATE_VIEW_SCORE),
      reward?.type === UNLOCK_SKIN && send(GoldenSkinNotificiations.UPDATE),
    ];
  }
}
