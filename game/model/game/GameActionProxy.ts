/*
 * Keeps the action that a turn led to and turns it into steps that a scenario can run. The action
 * is set directly, by a gate shot that follows, or by a step inside the created list;
 * `beginMinigame` then wraps whatever action is current. Clearing the action does not touch the
 * minigame, so the two can differ for a while.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { PresentNotifications } from '#game/constants/minigame/present/PresentNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { blockInputs, call, pause, send, unblockInputs } from '#game/model/actions/steps';
import type { GateShotInfoVO } from '#game/model/minigame/gateShot/vo/GateShotInfoVO';
import { Minigame } from '#game/model/minigame/Minigame';
import { PassAppearanceVO } from '#game/model/minigame/pass/vo/PassAppearanceVO';
import type { PassMinigameInfoVO } from '#game/model/minigame/pass/vo/PassMinigameInfoVO';
import type { StartPassMinigameVO } from '#game/model/minigame/pass/vo/StartPassMinigameVO';
import type { GoActionVO } from './vo/GoActionVO';

/**
 * Doubles as the list of action types that have a minigame. A type without an entry counts as
 * having none, both in `hasMinigame` and in `createActions`.
 */
const START_NOTIFICATIONS: Partial<Record<SlotActionType, string>> = {
  [SlotActionType.GATE_SHOT_MINIGAME]: GateShotNotifications.START_SCENARIO,
  [SlotActionType.PASS_THE_BALL]: PassMinigameNotifications.START_SCENARIO,
  [SlotActionType.PRESENT]: PresentNotifications.START_SCENARIO,
  [SlotActionType.DUEL_MINIGAME]: DuelMinigameNotifications.START_SCENARIO,
};

/** What the current turn or gift leads to, and the minigame that is being played. */
export class GameActionProxy extends ModelProxy {
  static readonly NAME = ProxyNames.GAME_ACTION;

  action: GoActionVO | null = null;
  /** The last one stays until the next begins. */
  minigame = new Minigame(null);

  constructor() {
    super(GameActionProxy.NAME);
  }

  get actionType(): SlotActionType | undefined {
    return this.action?.type;
  }

  get hasMinigame(): boolean {
    return this.action !== null && this.action.type in START_NOTIFICATIONS;
  }

  /**
   * The current action must be set first, because it is handed over as it is, even when it is
   * null.
   */
  beginMinigame(): void {
    this.minigame = new Minigame(this.action);
  }

  /** The turn goes on into a gate shot. */
  setGateShot(gateShotInfo: GateShotInfoVO): void {
    // The action is replaced as a whole, with the blocks of the other types set to null.
    // `minigame` keeps its former value until `beginMinigame` runs.
    const type = SlotActionType.GATE_SHOT_MINIGAME;
    this.action = { type, gateShotInfo, presentInfo: null, passInfo: null, duelInfo: null };
  }

  clear(): void {
    this.action = null;
  }

  /** Plays the action's minigame, if it has one, with the scenario's input block lifted meanwhile. */
  createActions(action: GoActionVO, scenario: string): ModelAction[] {
    // An action without a start notification yields an empty list, so the input block is left as
    // it was.
    const { type, passInfo } = action;
    const start = START_NOTIFICATIONS[type];
    if (!start) return [];
    const pass: StartPassMinigameVO = { info: passInfo, scenarioToContinue: scenario };
    return [
      unblockInputs(scenario),
      // The action of a gift has waited until its segment was joined.
      call(() => {
        // Set when the step runs, not when the list is built, and before the start notification
        // goes out, so that whoever handles it finds this action as the current one.
        this.action = action;
      }),
      pause(start, type === SlotActionType.PASS_THE_BALL ? pass : scenario),
      blockInputs(scenario),
    ];
  }

  /**
   * The order matters: the new stage is sent to appear only after the pause on the disappearance
   * is over.
   */
  createPassNextStageActions(stage: Partial<PassMinigameInfoVO>, scenario: string): ModelAction[] {
    return [
      send(PassMinigameNotifications.PLAY_TARGETS_FADE),
      send(PassMinigameNotifications.AUDIO_PLAY_LOOP),
      pause(PassMinigameNotifications.PLAY_DISAPPEARANCE, scenario),
      send(PassMinigameNotifications.PLAY_APPEARANCE, PassAppearanceVO.of(stage)),
    ];
  }
}
