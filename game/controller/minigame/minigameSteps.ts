/** What the minigames share: how they take over from the game screen, pay out, and hand back. */
import { facade } from '#engine/framework/Facade';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { type Steps, send } from '#game/model/actions/steps';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type { GateShotInfoVO } from '#game/model/minigame/gateShot/vo/GateShotInfoVO';
import { goodsValue } from '#game/model/score/goodsValue';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

/** What the answer to a pick may bring besides the picked reward. */
interface MinigameAnswer {
  readonly levelUpInfo?: LevelUpResponseVO | null;
  readonly gateShot?: GateShotInfoVO | null;
}

export const isTimeOver = (): boolean => facade.retrieveProxy(GameProxy).gameStopped;

/** A failed load does not hold a scenario up, so it has to look for itself. */
export const areLoaded = (assets: readonly string[]): boolean =>
  assets.every((path) => BundleAssetsLoader.getAsset(path));

/** Asked after the load, during which the segment may have ended. */
export const canOpen = (assets: readonly string[]): boolean => !isTimeOver() && areLoaded(assets);

export const closeRankingWindow = (): ModelAction =>
  send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.QUICK_MATCH_RANKING_WINDOW_SCENARIO);

/** Clears the screen for a 3D scene, with the slot turned face down for the return. */
export const leaveGameScreen = (): Steps => [
  closeRankingWindow(),
  send(LobbySceneNotifications.SET_UI_ACTIVE, false),
  send(LowerUINotifications.RESTORE_SLOT, { instant: true }),
  send(LobbySceneNotifications.Game.FADE_OUT_AUDIO_LOOP),
];

export const returnToGameScreen = (): Steps => [
  send(LobbySceneNotifications.SET_UI_ACTIVE, true),
  send(LobbySceneNotifications.Game.FADE_IN_AUDIO_LOOP),
];

/** Books an answer. The counters follow when the icons land, and the level-up waits for the caller's check. */
export function applyMinigameReward(
  reward: GoodsRewardVO[] | null | undefined,
  { levelUpInfo, gateShot }: MinigameAnswer,
): void {
  const actions = facade.retrieveProxy(GameActionProxy);
  const score = facade.retrieveProxy(ScoreProxy);
  actions.actionReward = reward ?? [];
  const energy = actions.actionStaminaReward + goodsValue(levelUpInfo?.rewards, GoodsType.STAMINA);
  if (actions.actionExperienceReward > 0) score.addGoods(GoodsType.EXPERIENCE, actions.actionExperienceReward);
  if (energy > 0) score.addGoods(GoodsType.STAMINA, energy);
  if (gateShot) actions.setGateShot(gateShot);
  facade.sendNotification(LevelNotifications.HANDLE_LEVEL_UP_DATA, levelUpInfo);
}

/** For a minigame that is cut short: the score bar takes what was booked but will never fly. */
export function settleCounters(): void {
  // Experience that is still in the air would be counted a second time.
  facade.sendNotification(FlyingIconNotifications.DESTROY_ICONS, FlyingIconType.XP);
  facade.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
}

/** Continues the scenario that started the minigame: at once, or through the gate shot that was earned. */
export function handBack(caller: string | undefined): void {
  const earnedShot = facade.retrieveProxy(GameActionProxy).actionType === SlotActionType.GATE_SHOT_MINIGAME;
  if (earnedShot) facade.sendNotification(GateShotNotifications.START_SCENARIO, caller);
  else facade.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, caller);
}
