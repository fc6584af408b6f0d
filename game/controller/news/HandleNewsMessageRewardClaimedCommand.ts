/*
 * Finishes the claim of a news gift. The message is marked and the goods are credited at once,
 * outside the scenario; a named scenario then refreshes the message on screen and shows the gift,
 * either as flying icons or as a minigame on its segment. With a null claim nothing is booked and
 * the scenario has no real steps.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { showLevelUpWhenFree } from '#game/controller/level/showLevelUpWhenFree';
import { showSegment } from '#game/controller/lobby/match/segmentSteps';
import { creditClaim } from '#game/controller/score/creditClaim';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { blockInputs, call, pause, runScenario, type Steps, send, unblockInputs } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { NewsProxy } from '#game/model/news/NewsProxy';
import type { ClaimNewsMessageRewardResponseVO } from '#game/model/news/vo/ClaimNewsMessageRewardResponseVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { LobbyNewsScreenMediator } from '#game/view/mediators/lobby/news/LobbyNewsScreenMediator';

const SCENARIO = ScenarioNames.NEWS_REWARD_SCENARIO;

type Claim = ClaimNewsMessageRewardResponseVO;

/** Books a claimed gift, then flies its goods or plays its minigame. */
export class HandleNewsMessageRewardClaimedCommand extends SimpleCommand<Claim | null> {
  private readonly news = this.facade.retrieveProxy(NewsProxy);
  private readonly actions = this.facade.retrieveProxy(GameActionProxy);

  execute({ body: claim }: Notification<Claim | null>): void {
    // A whole feed may have replaced the message while the claim was under way.
    const message = claim ? this.news.getMessage(claim.messageId) : undefined;
    // Set before the message's view is created below, so the view is made from a message that
    // already counts as claimed.
    if (message) message.claimed = true;
    // Depends on the claim alone, so the goods are credited even if the message has left the feed.
    if (claim) this.book(claim);
    runScenario({
      name: SCENARIO,
      steps: [
        message && send(LobbySceneNotifications.NewsScreen.SET_MESSAGE_DATA, this.news.createMessageView(message)),
        claim && this.unwrap(claim),
      ],
    });
  }

  /**
   * A claim without goods, such as one that only brings a minigame, passes an empty list; the
   * claim itself still goes along with it.
   */
  private book(claim: Claim): void {
    const { messageReward: reward } = claim;
    creditClaim(reward ? [reward] : [], claim);
    this.sendNotification(LobbySceneNotifications.GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT);
  }

  /**
   * Goods come before an action: a claim with both flies its goods and leaves the action out. With
   * neither, or with a closed segment, the list is empty and the scenario ends.
   */
  private unwrap(claim: Claim): Steps {
    const { messageId, messageReward, action } = claim;
    if (messageReward) return [this.fly(messageReward, messageId), call(showLevelUpWhenFree)];
    // The server gives a gift back whose segment has closed.
    if (!action || this.hasClosed(claim)) return [];
    // The block and its release use the same name, so they must stay a pair around the minigame's
    // steps. The level check comes last, after the inputs are free again.
    return [
      blockInputs(SCENARIO),
      showSegment(claim.matchId, claim.segmentId),
      this.actions.createActions(action, SCENARIO),
      unblockInputs(SCENARIO),
      send(LevelNotifications.CHECK_LEVEL_UP),
    ];
  }

  /**
   * Pauses the scenario while the icons fly. They carry its name in continueScenario, which must
   * match the name that execute runs it under, or the pause would not end.
   */
  private fly(reward: GoodsRewardVO, messageId: string | number): ModelAction {
    const icons = this.facade.retrieveProxy(GameProxy).createFlyingIcon(reward);
    icons.payload.targetId = messageId;
    icons.continueScenario = SCENARIO;
    // The mediator is looked up when the source is asked for, not now, so a news screen that is
    // gone by then gives undefined.
    icons.sourceFunction = (type) =>
      this.facade.retrieveMediator(LobbyNewsScreenMediator)?.getFlyingIconSource(type, icons.payload);
    return pause(FlyingIconNotifications.SHOW, icons);
  }

  /**
   * Only a finished contest or a closed segment counts as closed; an unknown contest or segment
   * counts as open. A missing segmentId is read as segment 0.
   */
  private hasClosed({ matchId, segmentId }: Claim): boolean {
    const contest = this.facade.retrieveProxy(ContestProxy).getContest(matchId);
    return !!contest && (contest.finished || !!contest.segments[segmentId ?? 0]?.closed);
  }
}
