/*
 * Lets only the GO tap through, then does on the client what a turn needs: it pays the stamina,
 * stores the symbols, rewards and action as the turn's result, and books the rewards. Inputs are
 * then released and the scenario waits for the turn to reach its reward stage. If no minigame
 * follows, the parked turn is finished here; otherwise it stays parked for the minigame's action,
 * as `GateShotTutorialAction` does when its shot is over.
 */
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { blockInputs, call, pause, send, unblockInputs } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { goodsValue } from '#game/model/score/goodsValue';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { TutorialProxy } from '../TutorialProxy';
import type { TutorialAnnotationVO } from '../vo/TutorialAnnotationVO';
import type { TutorialGoVO } from '../vo/TutorialGoVO';
import { finishParkedTurn } from './finishParkedTurn';
import { TutorialModelAction } from './TutorialModelAction';

const SCENARIO = ScenarioNames.TUTORIAL_GO_SCENARIO;

/** Waits for the tap on GO, and plays the module's turn as if the server had dealt it. */
export class GoTutorialAction extends TutorialModelAction {
  protected override readonly handAssistanceViewTargetType = TutorialAnnotationOverlayViewTarget.GO_BUTTON;

  private readonly tutorial = this.facade.retrieveProxy(TutorialProxy);
  private readonly score = this.facade.retrieveProxy(ScoreProxy);

  constructor(
    private readonly go: TutorialGoVO,
    private readonly rewards: GoodsRewardVO[] | null,
    private readonly isMinigameNext: boolean,
    private readonly annotation?: TutorialAnnotationVO,
  ) {
    super();
  }

  override execute(): void {
    super.execute();
    // A single annotation becomes a queue of one, and a missing one empties the queue.
    this.tutorial.setDelayedAnnotations(this.annotation);
    // The order matters: `bookRewards` reads experience and shields from the result that
    // `dealTurn` stores, so swapping them would book those of an earlier turn. The stake is paid
    // first, so the balance it announces does not yet include this turn's stamina reward.
    this.completeAfter(SCENARIO, [
      blockInputs(SCENARIO, false, [LowerUINotifications.GO_CLICKED]),
      pause(),
      send(TutorialNotifications.CLOSE_ANNOTATION),
      call(() => this.endHandAssistance()),
      call(() => this.payStake()),
      call(() => this.dealTurn()),
      call(() => this.bookRewards()),
      unblockInputs(SCENARIO),
      // Goes on at the turn's end or, if it has an action, when it stops for that.
      pause(GameNotifications.START_GO_REWARD_SCENARIO),
      !this.isMinigameNext && finishParkedTurn(),
      call(() => this.tutorial.setDelayedAnnotations(undefined)),
    ]);
  }

  private payStake(): void {
    const stamina = this.facade.retrieveProxy(StaminaProxy);
    const left = stamina.getStamina() - stamina.staminaRequiredForGo;
    this.score.setGoodsBalance(GoodsType.STAMINA, left);
    // The countdown to the next stamina is started only if the balance is now below the maximum
    // and no countdown is running. One under way keeps its progress and does not start over with
    // every turn.
    if (left < stamina.maxStamina && !stamina.remainingTime) stamina.setTimeToUpdate(stamina.timeDefaultValue);
    this.sendNotification(ScoreNotifications.UPDATE_COUNTER, { type: GoodsType.STAMINA, value: left });
    this.sendNotification(StaminaNotifications.UPDATE_VIEW);
  }

  /**
   * A gate shot turn is stored without rewards, even if the module lists some. A turn without an
   * action type clears the action in `GameActionProxy`, so none is left over from an earlier turn.
   */
  private dealTurn(): void {
    const { action: type, combination } = this.go;
    this.facade.retrieveProxy(GoResultProxy).setGoResult({
      symbols: [...combination].join(''),
      rewards: type === SlotActionType.GATE_SHOT_MINIGAME ? [] : (this.rewards ?? []),
    });
    const actions = this.facade.retrieveProxy(GameActionProxy);
    actions.action = type ? { type, presentInfo: null, gateShotInfo: null, passInfo: null, duelInfo: null } : null;
    // Read back after the action has been set, so it reflects this turn.
    this.facade.retrieveProxy(GameProxy).lastGameAction = actions.actionType;
  }

  /** Energy and distance count even where the cards show no reward. */
  private bookRewards(): void {
    const { experienceReward, shieldReward } = this.facade.retrieveProxy(GoResultProxy);
    if (experienceReward > 0) this.score.addGoods(GoodsType.EXPERIENCE, experienceReward);
    this.facade.retrieveProxy(PlayerProxy).shields += shieldReward;
    // Stamina and distance come from the constructor's rewards and not from the stored result,
    // which is empty on a gate shot turn. If the module gives a distance of 30 there, the result
    // holds no rewards, yet the player's score still grows by 30.
    this.score.addGoods(GoodsType.STAMINA, goodsValue(this.rewards, GoodsType.STAMINA));
    this.facade.retrieveProxy(ContestProxy).incrementMyScore(goodsValue(this.rewards, GoodsType.DISTANCE));
  }
}
