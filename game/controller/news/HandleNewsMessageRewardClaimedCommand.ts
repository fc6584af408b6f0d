import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { isScreenShown } from '#game/controller/lobby/isScreenShown';
import { creditClaim } from '#game/controller/score/creditClaim';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { blockInputs, call, pause, runScenario, type Steps, send, unblockInputs } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { NewsProxy } from '#game/model/news/NewsProxy';
import type { ClaimNewsMessageRewardResponseVO } from '#game/model/news/vo/ClaimNewsMessageRewardResponseVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { isSameId } from '#game/utils/isSameId';
import { LobbyNewsScreenMediator } from '#game/view/mediators/lobby/news/LobbyNewsScreenMediator';

const SCENARIO = ScenarioNames.NEWS_REWARD_SCENARIO;
/** A gift of energy is in the answer's balance already. Boots come as the match reward of one who has left his team. */
const BOOKED_GOODS = [GoodsType.EXPERIENCE, GoodsType.GOLD, GoodsType.SHIELD, GoodsType.GOLDEN_BOOT];

type Claim = ClaimNewsMessageRewardResponseVO;

/** Books a claimed gift, then flies its goods or plays its minigame. */
export class HandleNewsMessageRewardClaimedCommand extends SimpleCommand<Claim | null> {
  private readonly news = this.facade.retrieveProxy(NewsProxy);
  private readonly actions = this.facade.retrieveProxy(GameActionProxy);

  execute({ body: claim }: Notification<Claim | null>): void {
    // A whole feed may have replaced the message while the claim was under way.
    const message = claim ? this.news.getMessage(claim.messageId) : undefined;
    if (message) message.claimed = true;
    if (claim) this.book(claim);
    runScenario({
      name: SCENARIO,
      steps: [
        message && send(LobbySceneNotifications.NewsScreen.SET_MESSAGE_DATA, this.news.createMessageView(message)),
        claim && this.unwrap(claim),
      ],
    });
  }

  private book(claim: Claim): void {
    const { messageReward: reward } = claim;
    creditClaim(reward && BOOKED_GOODS.includes(reward.type) ? [reward] : [], claim);
    this.sendNotification(LobbySceneNotifications.GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT);
  }

  private unwrap(claim: Claim): Steps {
    const { messageId, messageReward, action } = claim;
    if (messageReward) return [this.fly(messageReward, messageId), send(LevelNotifications.CHECK_LEVEL_UP)];
    // The server gives a gift back whose segment has closed.
    if (!action || this.hasClosed(claim)) return [];
    return [
      blockInputs(SCENARIO),
      this.showGameScreen(claim),
      this.actions.createActions(action, SCENARIO),
      unblockInputs(SCENARIO),
      send(LevelNotifications.CHECK_LEVEL_UP),
    ];
  }

  private fly(reward: GoodsRewardVO, messageId: string | number): ModelAction {
    const icons = this.facade.retrieveProxy(GameProxy).createFlyingIcon(reward);
    icons.payload.targetId = messageId;
    icons.continueScenario = SCENARIO;
    icons.sourceFunction = (type) =>
      this.facade.retrieveMediator(LobbyNewsScreenMediator)?.getFlyingIconSource(type, icons.payload);
    return pause(FlyingIconNotifications.SHOW, icons);
  }

  private hasClosed({ matchId, segmentId }: Claim): boolean {
    const contest = this.facade.retrieveProxy(ContestProxy).getContest(matchId);
    return !!contest && (contest.finished || !!contest.segments[segmentId ?? 0]?.closed);
  }

  private showGameScreen({ matchId, segmentId }: Claim): Steps {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const isSameMatch = isSameId(matchId, contests.currentMatchId);
    if (isSameMatch && isSameId(segmentId, contests.currentSegmentId)) {
      // Play stands still until the segment is joined, which continues this scenario.
      if (this.facade.retrieveProxy(NetworkProxy).haveRequest(RequestType.ENTER_SEGMENT)) return [pause()];
      return [
        send(LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(OverlayScreenType.NONE)),
      ];
    }
    const chooseSegment = () => {
      contests.currentMatchId = matchId;
      contests.currentSegmentId = segmentId;
    };
    return [
      // The player may still stand before the banner of a segment that has ended.
      isScreenShown(MediatorNames.GAME_CONTROLLER) && [
        send(ScenarioNotifications.STOP_SCENARIO_BY_NAME, ScenarioNames.TIME_OVER_SCENARIO),
        send(LobbySceneNotifications.Game.DISABLE_GAME_CONTENT, false),
        !isSameMatch && send(LobbySceneNotifications.Game.CLEAR),
      ],
      call(chooseSegment),
      pause(ContestNotifications.ENTER_SEGMENT),
    ];
  }
}
