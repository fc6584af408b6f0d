import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { UIProxy } from '#game/model/ui/UIProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { isScreenShown } from '../lobby/isScreenShown';

/**
 * Whether the daily bonus and the popups after it must wait. The block of an open window or of a reward screen would
 * refuse every tap on what opens over it. The match's minigames all run on the game screen.
 */
export function isPlayerBusy(): boolean {
  const { windowScenarios } = facade.retrieveProxy(UIProxy);
  const { activeBlocks } = facade.retrieveProxy(UserInputProxy);
  return (
    activeBlocks.some(({ name }) => name === OverlayRequests.JOIN_SEGMENT || windowScenarios.has(name)) ||
    isScreenShown(MediatorNames.GAME_CONTROLLER) ||
    facade.hasMediator(MediatorNames.PENALTY_GAME) ||
    facade.hasMediator(MediatorNames.DAILY_BONUS_MINIGAME) ||
    facade.retrieveProxy(ContestProxy).contestRewardClaimingId !== undefined
  );
}
