/*
 * Builds the requests that make reward icons fly, and holds state that the game screen shares. The
 * icon builders choose a type, a payload and a number of copies, and pass them through one common
 * factory; the `show` methods send the finished requests as notifications. Goal point icons bring
 * their own lookup for the start of the flight, while the others get one only where a caller
 * supplies it. The pending match and the last goal are used once and cleared by the methods that
 * use them.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { SlotActionType } from '#game/constants/game/SlotActionType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { MediatorNames } from '#game/constants/MediatorNames';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { EmptyModelAction } from '#game/model/actions/EmptyModelAction';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { pause, send, sequence } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { ContestMatchGoalVO } from '#game/model/contest/vo/ContestMatchGoalVO';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import { goodsTypeToType } from '#game/model/flyingIcon/goodsTypeToType';
import { CreateFlyingIconVO } from '#game/model/flyingIcon/vo/CreateFlyingIconVO';
import type { FlyingGoalPointIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingGoalPointIconPayloadVO';
import type { FlyingGoodsIconVO } from '#game/model/flyingIcon/vo/FlyingGoodsIconVO';
import type { FlyingGooldenBootRewardIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingGooldenBootRewardIconPayloadVO';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingSkinIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingSkinIconPayloadVO';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { DisplayRewardVO } from '#game/model/matchUI/vo/DisplayRewardVO';
import type { DuelMinigameVO } from '#game/model/minigame/duel/vo/DuelMinigameVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { UserProxy } from '#game/model/user/UserProxy';
import type { GameControllerMediator } from '#game/view/mediators/game/GameControllerMediator';

/**
 * A fixed number for goods without a rule of their own, and the upper limit for stamina.
 */
const ICON_COUNT = 5;
/**
 * Only the default: a caller can pass another number for distance icons.
 */
const DISTANCE_ICON_COUNT = 10;
const MAX_GOAL_POINT_ICONS = 10;

/** The state of the game screen beyond the contest itself, and the icons that rewards fly as. */
export class GameProxy extends ModelProxy {
  static readonly NAME = ProxyNames.GAME;

  /** The segment's time is over: no minigame starts and the GO button stays locked. */
  gameStopped = false;
  /** The match whose reward is claimed once the player is back in the lobby. */
  rewardPendingMatchId: string | undefined;
  /** A back tap that was refused during a turn, sent when the turn ends. */
  goRewardFinishDelayedNotification: string | undefined;
  /**
   * Written together with the name above, so that a body never outlives its notification.
   */
  goRewardFinishDelayedNotificationBody: unknown;
  /** Kept back until the minigame in which it was scored has ended. */
  myLastGoal: ContestMatchGoalVO | undefined;
  /** What the tutorial's last scripted turn led to. */
  lastGameAction: SlotActionType | undefined;
  /**
   * Plain shared state, like the stage below: no method of this class reads or resets it.
   */
  duelMinigame: DuelMinigameVO | undefined;
  passMinigameStage: number | undefined;

  constructor() {
    super(GameProxy.NAME);
  }

  /** Without a name, nothing is put off any longer. */
  delayUntilTurnEnds(notification: string | undefined, body?: unknown): void {
    // Only one notification can wait. A second call replaces the first, and a call without
    // arguments clears both fields.
    this.goRewardFinishDelayedNotification = notification;
    this.goRewardFinishDelayedNotificationBody = body;
  }

  /** A reload in between may have brought another team or another account, to which that match owes nothing. */
  claimPendingReward(): void {
    const contest = this.facade.retrieveProxy(ContestProxy).getContest(this.rewardPendingMatchId);
    // Cleared whether or not a reward is found, and before the claim is sent, so that a second
    // call does not claim the same match again.
    this.rewardPendingMatchId = undefined;
    if (contest?.hasReward) this.sendNotification(ContestNotifications.CLAIM_REWARD, contest.matchId);
  }

  createFlyingIcon(
    goods: GoodsRewardVO,
    distanceIcons = DISTANCE_ICON_COUNT,
    overlayMode = true,
  ): CreateFlyingIconVO<FlyingGoodsIconVO> {
    // The payload carries the full value however few icons fly: 1000 of a type without its own
    // rule still gives 5 icons with an increment of 1000.
    const payload: FlyingGoodsIconVO = { kind: 'goods', type: goods.type, increment: goods.value };
    const icon = createIcon(goodsTypeToType(goods.type), payload, countIcons(goods, distanceIcons));
    icon.overlayMode = overlayMode;
    return icon;
  }

  createGoldenBootRewardFlyingIcon(
    goods: GoodsRewardVO,
    identifier: GoldenBootRewardIdentifierVO,
  ): CreateFlyingIconVO<FlyingGooldenBootRewardIconPayloadVO> {
    // Only the type, payload and count are taken over. The result is a new request, which
    // therefore keeps the default overlay layer.
    const { type, payload, count } = this.createFlyingIcon(goods);
    // The payload is copied with the identifier added, and that extra key is what
    // `isTrackRewardPayload` looks for.
    return createIcon(type, { ...payload, identifier }, count);
  }

  createSkinFlyingIcon(
    skinUrl: string | undefined,
    defaultUrl: string,
    identifier: GoldenBootRewardIdentifierVO,
    item: GoldenSkinItem,
  ): CreateFlyingIconVO<FlyingSkinIconPayloadVO> {
    // A glove lands on the score view and every other skin item on the lower UI.
    const targetId = item === GoldenSkinItem.GLOVE ? MediatorNames.SCORE : MediatorNames.LOWER_UI;
    return createIcon(FlyingIconType.SKIN, { kind: 'skin', identifier, skinUrl, defaultUrl, targetId }, 1);
  }

  /** Flies from that player's avatar on the pitch to his side's score. */
  createGoalPointsFlyingIcon(
    userId: string,
    isMyTeam: boolean,
    goal: ContestMatchGoalVO | undefined,
    points: number,
    handleIconMovementCompleted: boolean,
  ): CreateFlyingIconVO<FlyingGoalPointIconPayloadVO> {
    // Only the current user's own goal points may show the golden skin.
    const goldenSkinEnabled = this.facade.retrieveProxy(UserProxy).isMe(userId);
    const payload: FlyingGoalPointIconPayloadVO = {
      kind: 'goalPoints',
      isMyTeam,
      goal,
      targetId: userId,
      handleIconMovementCompleted,
      goldenSkinEnabled,
    };
    // One icon per point up to the limit: 3 points send 3 icons, 25 points send 10.
    const icon = createIcon(FlyingIconType.GOAL_POINTS, payload, Math.min(points, MAX_GOAL_POINT_ICONS));
    // The mediator is looked up when the request is handled, not when it is built. If it is not
    // registered by then, the result is undefined and no start is given.
    icon.sourceFunction = (type) =>
      this.facade
        .retrieveMediator<GameControllerMediator>(MediatorNames.GAME_CONTROLLER)
        ?.getFlyingIconSource(type, payload);
    return icon;
  }

  showGoalPointsMinigameFinishedIcon(points: number): void {
    // The request holds its own reference to the goal, so clearing the field afterwards does not
    // take the goal away from the icon.
    const icon = this.createGoalPointsFlyingIcon(this.userId, true, this.myLastGoal, points, true);
    this.sendNotification(FlyingIconNotifications.SHOW, icon);
    this.myLastGoal = undefined;
  }

  /** The last icon that flies continues the scenario. When none does, it goes on at once. */
  showMinigameRewardIcons(rewards: readonly GoodsRewardVO[], source: FlyingIconSource, scenario?: string): void {
    // Goal points need the payload that names a player and a side. They pass false for the landing
    // flag, so these icons do not ask for a score refresh.
    const icons = rewards.map((reward) =>
      reward.type === GoodsType.GOAL_POINTS
        ? this.createGoalPointsFlyingIcon(this.userId, true, undefined, reward.value, false)
        : this.createFlyingIcon(reward),
    );
    // A request without a type or with a count of 0 would never land. With 3 stamina followed by 0
    // shields, the counts are 3 and 0, so the stamina request gets the scenario.
    const last = icons.findLast(({ type, count }) => type !== undefined && count > 0);
    for (const icon of icons) {
      // Replaces the avatar lookup that goal point icons were built with, so that all rewards
      // start from the given source.
      icon.sourceFunction = (type) => source.getFlyingIconSource(type);
      if (icon === last) icon.continueScenario = scenario;
      this.sendNotification(FlyingIconNotifications.SHOW, icon);
    }
    // With no icon to land, nothing else in this method would wake the waiting scenario.
    if (scenario && !last) this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, scenario);
  }

  /** Waits for the reward card, but not for the icons to land. */
  createRewardDisplayAndFlyingIconsAction(
    rewards: readonly GoodsRewardVO[] | null | undefined,
    scenario: string,
    distanceIcons: number,
  ): ModelAction {
    // Missing rewards give a step that does nothing, whereas an empty list still displays a card,
    // only without icons.
    if (!rewards) return new EmptyModelAction();
    const card: DisplayRewardVO = { reward: rewards.map(({ type, value }) => ({ type, value })), scenario };
    // The icon requests are built now, together with the list, but sent only after the pause on
    // the card. They fly in the bottom layer because overlay mode is off.
    return sequence([
      pause(LowerUINotifications.DISPLAY_REWARD, card),
      rewards
        .filter(({ value }) => value > 0)
        .map((reward) => send(FlyingIconNotifications.SHOW, this.createFlyingIcon(reward, distanceIcons, false))),
    ]);
  }

  private get userId(): string {
    return this.facade.retrieveProxy(UserProxy).getUserId() ?? '';
  }
}

function createIcon<Payload extends FlyingIconPayloadVO>(
  type: FlyingIconType | undefined,
  payload: Payload,
  count: number,
): CreateFlyingIconVO<Payload> {
  const icon = new CreateFlyingIconVO(type, payload);
  icon.count = count;
  // Applies to every icon built in this module; a caller that wants the appear animation must
  // switch it back on.
  icon.ignoreAppearAnimation = true;
  return icon;
}

/**
 * Turns a reward into a number of icons. A value of 7 gives 7 icons for shields, 7 for goal
 * points, 5 for stamina and `distanceIcons` for distance.
 */
function countIcons({ type, value }: GoodsRewardVO, distanceIcons: number): number {
  switch (type) {
    case GoodsType.DISTANCE:
      return distanceIcons;
    case GoodsType.SHIELD:
      // Not capped, so a large shield reward sends as many icons as there are shields.
      return value;
    case GoodsType.GOAL_POINTS:
      return Math.min(value, MAX_GOAL_POINT_ICONS);
    case GoodsType.STAMINA:
      return Math.min(value, ICON_COUNT);
    default:
      // Does not depend on the value, so even a value of 0 gives 5 icons.
      return ICON_COUNT;
  }
}
