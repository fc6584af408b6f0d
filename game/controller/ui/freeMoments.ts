import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { waitUntil } from '#game/model/actions/steps';
import { PopupsManagerProxy } from '#game/model/popups/PopupsManagerProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { LobbySceneMediator } from '#game/view/mediators/lobby/LobbySceneMediator';
import { isScreenShown } from '../lobby/isScreenShown';
import { isOnLobbyScene } from '../scene/currentScene';

/**
 * What opens by itself between two turns as well as in the lobby, in the order in which it does. Before it, the rewards of
 * a shoot-out land, which fly without a block.
 */
const UNASKED: readonly string[] = [
  ScenarioNames.PENALTY_REWARD_SCENARIO,
  ScenarioNames.SEASON_ENDED_SCENARIO,
  ScenarioNames.MATCH_LIVE_REWARD_SCENARIO,
];

const isRunning = (scenario: string): boolean => facade.retrieveProxy(ModelActionsProxy).hasAction(scenario);

/** Whether nothing is open, under way or waiting for his tap. A flow shows by its block, a window or game by its node. */
export const isPlayerFree = (): boolean =>
  facade.retrieveProxy(UserInputProxy).activeBlocks.length === 0 &&
  facade.retrieveProxy(PopupsManagerProxy).getScreenPopups().length === 0 &&
  !facade.retrieveMediator(LobbySceneMediator)?.uiWindowContainer.children.length;

/**
 * Holds back a window that opens by itself, until the player is free and none goes before it. Over the loading scene it
 * would go with that scene, unread.
 */
export function waitForFreeMoment(scenario: string): ModelAction {
  const earlier = UNASKED.slice(0, UNASKED.indexOf(scenario));
  return waitUntil(() => {
    if (!isOnLobbyScene() || earlier.some(isRunning)) return false;
    if (isPlayerFree()) return true;
    // It would leave no moment between two turns.
    facade.sendNotification(LowerUINotifications.RESET_AUTOSPIN);
    return false;
  });
}

export const isInMatch = (): boolean => isScreenShown(MediatorNames.GAME_CONTROLLER);

/**
 * Holds back the daily bonus and the popups after it, which come last. They keep out of a match: whoever has entered one
 * meanwhile is not to see them, and the next match screen asks for them again.
 */
export const waitForFreeLobby = (): ModelAction =>
  waitUntil(() => isInMatch() || (isPlayerFree() && !UNASKED.some(isRunning)));
