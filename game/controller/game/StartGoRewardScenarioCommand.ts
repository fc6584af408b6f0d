/*
 * Plays a turn's result as one long scenario built from what GoResultProxy and GameActionProxy
 * hold. The step list is put together in one go, so plain conditions such as the number of rewards
 * are settled before the first card is shown, while conditions given as functions are left for
 * later. Two helpers add the tutorial's annotation and the turn's action, and their steps are
 * nested in the same list. The scenario's name is handed to the slot, the rewards and the level
 * check, so that they can continue it when they are done.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import type { ModelAction } from '#game/model/actions/ModelAction';
import {
  blockInputs,
  delay,
  pause,
  runScenario,
  type Steps,
  send,
  sendEvaluated,
  sendIf,
  unblockInputs,
} from '#game/model/actions/steps';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import type { GoActionVO } from '#game/model/game/vo/GoActionVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/**
 * Serves both as the scenario's name and as the key of its input block, so the block and unblock
 * steps must use the same value.
 */
const SCENARIO = ScenarioNames.GO_REWARD_SCENARIO;
/**
 * These tutorial scenarios are continued by the last step. The first of them is also continued
 * earlier, from playAction, when an action is played during the tutorial.
 */
const WAITING_TUTORIAL_STEPS = [
  ScenarioNames.TUTORIAL_GO_SCENARIO,
  ScenarioNames.TUTORIAL_GATE_SHOT_SCENARIO,
  ScenarioNames.TUTORIAL_PASS_SCENARIO,
];

const ICONS_PER_DISTANCE_CARD = 2;
const MINIGAME_DELAY = 350;
/** How long cards that bring nothing are shown. */
const NO_REWARD_DELAY = 1000;
/**
 * Applied only without a minigame. With one, the slot is restored instantly and this wait becomes
 * 0.
 */
const CARDS_TURN_BACK = 420;

const { Game } = LobbySceneNotifications;
const { CONTINUE_SCENARIO_BY_NAME } = ScenarioNotifications;

/** Shows the result of a turn: the cards, the rewards, the minigame, the level-up. */
export class StartGoRewardScenarioCommand extends SimpleCommand {
  /**
   * The proxies are fetched while the command is being constructed, so the facade must already be
   * reachable at that point.
   */
  private readonly game = this.facade.retrieveProxy(GameProxy);
  private readonly actions = this.facade.retrieveProxy(GameActionProxy);
  private readonly tutorial = this.facade.retrieveProxy(TutorialProxy);

  execute(): void {
    const { game, tutorial } = this;
    game.delayUntilTurnEnds(undefined);

    const { action, hasMinigame } = this.actions;
    const { symbols = '', hasAnticipation, reward = [] } = this.facade.retrieveProxy(GoResultProxy);
    // A turn that brings nothing but tackle tokens counts as one without rewards: no icons fly,
    // and the longer NO_REWARD_DELAY applies.
    const rewards = reward.filter(({ type }) => type !== GoodsType.TACKLE_TOKEN);
    // The spread splits the string into single cards. Two LOW cards give 2 * 2 = 4 icons, and an
    // empty string gives 0.
    const distanceIcons = ICONS_PER_DISTANCE_CARD * [...symbols].filter((card) => card === SlotSymbolType.LOW).length;

    // Order matters here. Input is unblocked before the level check, but the panel is unlocked
    // only after that check has continued the scenario, and only if the game has not been stopped
    // by then. The delayed notification and its body are also passed as functions, because the
    // earlier steps can still change them.
    runScenario({
      name: SCENARIO,
      steps: [
        blockInputs(SCENARIO, false, tutorial.isTutorialActive ? [] : GoProcessProxy.ALLOWED_NOTIFICATIONS),
        pause(LowerUINotifications.SPIN_SLOT, {
          symbols,
          hasAnticipations: hasAnticipation,
          scenarioToContinue: SCENARIO,
        }),
        hasMinigame && send(Game.RETURN_BALL_TO_PLAYER),
        rewards.length > 0 && game.createRewardDisplayAndFlyingIconsAction(rewards, SCENARIO, distanceIcons),
        this.showAnnotation(),
        action && action.type > SlotActionType.NONE && this.playAction(action),
        rewards.length === 0 && delay(NO_REWARD_DELAY),
        send(LowerUINotifications.RESTORE_SLOT, { instant: hasMinigame }),
        delay(hasMinigame ? 0 : CARDS_TURN_BACK),
        unblockInputs(SCENARIO),
        pause(LevelNotifications.CHECK_LEVEL_UP, SCENARIO),
        sendIf(() => !game.gameStopped, LowerUINotifications.SET_LOCKED, false),
        sendEvaluated(
          () => game.goRewardFinishDelayedNotification,
          () => game.goRewardFinishDelayedNotificationBody,
        ),
        send(ScoreNotifications.STAMINA_SCORE_UPDATED),
        // All in one: a second continue would reach the action that the first has started.
        send(CONTINUE_SCENARIO_BY_NAME, WAITING_TUTORIAL_STEPS),
      ],
    });
  }

  /**
   * Runs while the step list is being built, not when its turn in the list comes. An annotation
   * that waits for a click pauses the scenario and carries its name so that the click can continue
   * it; another kind is sent without the name, and the scenario moves straight on.
   */
  private showAnnotation(): ModelAction | undefined {
    // Called before the tutorial test, so the queue is asked for its next annotation even when no
    // tutorial is active and nothing will be shown.
    const annotation = this.tutorial.shiftDelayedAnnotations();
    if (!annotation || !this.tutorial.isTutorialActive) return undefined;
    return annotation.waitClick
      ? pause(TutorialNotifications.SHOW_ANNOTATION, annotation.createAnnotationData(SCENARIO))
      : send(TutorialNotifications.SHOW_ANNOTATION, annotation.createAnnotationData());
  }

  /** The tutorial plays minigames of its own. */
  private playAction(action: GoActionVO): Steps {
    // Stays undefined for actions other than a duel, and for a duel without its info. The check
    // below compares with undefined, so a rival id of 0 would still start the versus action.
    const rivalId = action.type === SlotActionType.DUEL_MINIGAME ? action.duelInfo?.opponentId : undefined;
    // During the tutorial the block is lifted while the tutorial's own scenario runs, and set
    // again before the remaining steps, so that the later unblock finds it in place. This second
    // block names no allowed notifications. START_PASS_ACTION follows in both cases.
    return [
      rivalId !== undefined && send(Game.START_VERSUS_ACTION, rivalId),
      this.actions.hasMinigame && delay(MINIGAME_DELAY),
      this.tutorial.isTutorialActive
        ? [
            unblockInputs(SCENARIO),
            pause(CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TUTORIAL_GO_SCENARIO),
            blockInputs(SCENARIO),
          ]
        : this.actions.createActions(action, SCENARIO),
      send(Game.START_PASS_ACTION),
    ];
  }
}
