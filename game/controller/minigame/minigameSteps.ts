/** What the minigames share: how they take over from the game screen, pay out, and hand back. */
import { facade } from '#engine/framework/Facade';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { call, type Steps, send } from '#game/model/actions/steps';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { claimWindow } from '../ui/windowSteps';

export const isTimeOver = (): boolean => facade.retrieveProxy(GameProxy).gameStopped;

/** A failed load does not hold a scenario up, so it has to look for itself. */
export const areLoaded = (assets: readonly string[]): boolean =>
  assets.every((path) => BundleAssetsLoader.getAsset(path));

/** Asked after the load, during which the segment may have ended. */
export const canOpen = (assets: readonly string[]): boolean => !isTimeOver() && areLoaded(assets);

/** The first steps of a minigame's scenario. */
export const beginMinigame = (scenario: string): Steps => [
  claimWindow(scenario),
  call(() => facade.retrieveProxy(GameActionProxy).beginMinigame()),
];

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

/** For a minigame that is cut short: the score bar takes what was booked but will never fly. */
export function settleCounters(): void {
  // Experience that is still in the air would be counted a second time.
  facade.sendNotification(FlyingIconNotifications.DESTROY_ICONS, FlyingIconType.XP);
  facade.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
}

/** Continues the scenario that started the minigame: at once, or through the gate shot that was earned. */
export function handBack(caller: string | undefined): void {
  const actions = facade.retrieveProxy(GameActionProxy);
  const { earnedShot } = actions.minigame;
  if (earnedShot) {
    actions.setGateShot(earnedShot);
    facade.sendNotification(GateShotNotifications.START_SCENARIO, caller);
  } else facade.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, caller);
}
