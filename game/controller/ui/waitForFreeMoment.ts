import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { WaitUntilModelAction } from '#game/model/actions/WaitUntilModelAction';
import { ContestProxy } from '#game/model/contest/ContestProxy';

/** What a window would spoil by covering it, and the windows that come unasked, of which one is enough. */
const UNDISTURBED = [
  MediatorNames.GATE_SHOT,
  MediatorNames.PASS_MINIGAME,
  MediatorNames.DUEL_MINIGAME,
  MediatorNames.PRESENT_ACTION_WINDOW,
  MediatorNames.PENALTY_GAME,
  MediatorNames.DAILY_BONUS_MINIGAME,
  MediatorNames.LIVE_MATCH_REWARD_WINDOW,
  MediatorNames.SEASON_ENDED_WINDOW,
];

const isPlayerFree = (): boolean =>
  facade.retrieveProxy(ContestProxy).contestRewardClaimingId === undefined &&
  !UNDISTURBED.some((name) => facade.hasMediator(name));

/** Holds back a window that opens by itself until no minigame runs and no match reward waits to be collected. */
export const waitForFreeMoment = (): ModelAction => new WaitUntilModelAction(isPlayerFree);
