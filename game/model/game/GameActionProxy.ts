import { ModelProxy } from '#engine/framework/ModelProxy';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { PresentNotifications } from '#game/constants/minigame/present/PresentNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { blockInputs, pause, send, unblockInputs } from '#game/model/actions/steps';
import type { GateShotInfoVO } from '#game/model/minigame/gateShot/vo/GateShotInfoVO';
import { PassAppearanceVO } from '#game/model/minigame/pass/vo/PassAppearanceVO';
import type { PassMinigameInfoVO } from '#game/model/minigame/pass/vo/PassMinigameInfoVO';
import type { StartPassMinigameVO } from '#game/model/minigame/pass/vo/StartPassMinigameVO';
import { goodsValue } from '#game/model/score/goodsValue';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { GoActionVO } from './vo/GoActionVO';

const START_NOTIFICATIONS: Partial<Record<SlotActionType, string>> = {
  [SlotActionType.GATE_SHOT_MINIGAME]: GateShotNotifications.START_SCENARIO,
  [SlotActionType.PASS_THE_BALL]: PassMinigameNotifications.START_SCENARIO,
  [SlotActionType.PRESENT]: PresentNotifications.START_SCENARIO,
  [SlotActionType.DUEL_MINIGAME]: DuelMinigameNotifications.START_SCENARIO,
};

/** What the current turn leads to, and the result of its minigame. */
export class GameActionProxy extends ModelProxy {
  static readonly NAME = ProxyNames.GAME_ACTION;

  action: GoActionVO | null = null;
  actionReward: GoodsRewardVO[] | null = null;
  actionSuccess = false;

  constructor() {
    super(GameActionProxy.NAME);
  }

  get actionType(): SlotActionType | undefined {
    return this.action?.type;
  }

  get hasMinigame(): boolean {
    return this.action !== null && this.action.type in START_NOTIFICATIONS;
  }

  get actionExperienceReward(): number {
    return goodsValue(this.actionReward, GoodsType.EXPERIENCE);
  }

  get actionStaminaReward(): number {
    return goodsValue(this.actionReward, GoodsType.STAMINA);
  }

  get actionGoalPointsReward(): number {
    return goodsValue(this.actionReward, GoodsType.GOAL_POINTS);
  }

  /** The turn goes on into a gate shot. */
  setGateShot(gateShotInfo: GateShotInfoVO): void {
    const type = SlotActionType.GATE_SHOT_MINIGAME;
    this.action = { type, gateShotInfo, presentInfo: null, passInfo: null, duelInfo: null };
  }

  /** The result stays until the next minigame's answer. */
  clear(): void {
    this.action = null;
  }

  /** Plays the action's minigame, if it has one, with the scenario's input block lifted meanwhile. */
  createActions({ type, passInfo }: GoActionVO, scenario: string): ModelAction[] {
    const start = START_NOTIFICATIONS[type];
    if (!start) return [];
    const pass: StartPassMinigameVO = { info: passInfo, scenarioToContinue: scenario };
    return [
      unblockInputs(scenario),
      pause(start, type === SlotActionType.PASS_THE_BALL ? pass : scenario),
      blockInputs(scenario),
    ];
  }

  createPassNextStageActions(stage: Partial<PassMinigameInfoVO>, scenario: string): ModelAction[] {
    return [
      send(PassMinigameNotifications.PLAY_TARGETS_FADE),
      send(PassMinigameNotifications.AUDIO_PLAY_LOOP),
      pause(PassMinigameNotifications.PLAY_DISAPPEARANCE, scenario),
      send(PassMinigameNotifications.PLAY_APPEARANCE, PassAppearanceVO.of(stage)),
    ];
  }
}
