import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { waitUntil } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { UIProxy } from '#game/model/ui/UIProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { isScreenShown } from '../lobby/isScreenShown';
import { isInShootOut } from '../penalty/penaltySteps';
import { isOnLobbyScene } from '../scene/currentScene';

const MINIGAMES = [
  MediatorNames.GATE_SHOT,
  MediatorNames.PASS_MINIGAME,
  MediatorNames.DUEL_MINIGAME,
  MediatorNames.PRESENT_ACTION_WINDOW,
  MediatorNames.DAILY_BONUS_MINIGAME,
];
const UNASKED_WINDOWS = [MediatorNames.LIVE_MATCH_REWARD_WINDOW, MediatorNames.SEASON_ENDED_WINDOW];
const UNASKED_SCENARIOS: readonly string[] = [
  ScenarioNames.MATCH_LIVE_REWARD_SCENARIO,
  ScenarioNames.SEASON_ENDED_SCENARIO,
];

const isAnyOpen = (mediatorNames: readonly string[]): boolean => mediatorNames.some((name) => facade.hasMediator(name));
const isRunning = (scenario: string): boolean => facade.retrieveProxy(ModelActionsProxy).hasAction(scenario);

/** Or on its way. */
const isOtherWindowOpen = (): boolean =>
  [...facade.retrieveProxy(UIProxy).windowScenarios].some(
    (scenario) => !UNASKED_SCENARIOS.includes(scenario) && isRunning(scenario),
  );

/** What nothing may open over: a minigame, or a match reward that waits to be collected. */
const isPlayerEngaged = (): boolean =>
  isAnyOpen(MINIGAMES) || isInShootOut() || facade.retrieveProxy(ContestProxy).contestRewardClaimingId !== undefined;

/**
 * Holds back a window that opens by itself, and may do so between two turns. One such window at a time is enough, and
 * over the loading scene it would go with that scene, unread.
 */
export const waitForFreeMoment = (): ModelAction =>
  waitUntil(() => isOnLobbyScene() && !isPlayerEngaged() && !isAnyOpen(UNASKED_WINDOWS) && !isOtherWindowOpen());

/** Holds back the daily bonus and the popups after it: whatever else opens by itself is read before them. */
export const waitForUnaskedWindows = (): ModelAction => waitUntil(() => !UNASKED_SCENARIOS.some(isRunning));

/**
 * Whether the daily bonus and the popups after it must wait. They keep out of a match, and the block of an open
 * window would refuse every tap on them.
 */
export function isPlayerBusy(): boolean {
  const { windowScenarios } = facade.retrieveProxy(UIProxy);
  const { activeBlocks } = facade.retrieveProxy(UserInputProxy);
  return (
    isPlayerEngaged() ||
    isScreenShown(MediatorNames.GAME_CONTROLLER) ||
    activeBlocks.some(({ name }) => name === OverlayRequests.JOIN_SEGMENT || windowScenarios.has(name))
  );
}
