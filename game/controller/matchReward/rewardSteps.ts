import { facade } from '#engine/framework/Facade';
import type { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { blockInputs, delay, pause, type Steps, send, waitForEach } from '#game/model/actions/steps';
import { flyReward } from '#game/model/flyingIcon/flyReward';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { LobbyMatchScreenMediator } from '#game/view/mediators/lobby/match/LobbyMatchScreenMediator';

const REST_AFTER_LANDING = 1000;

const { MatchScreen, SET_LOWER_UI_ACTIVE } = LobbySceneNotifications;

const matchScreen = () => facade.retrieveMediator(LobbyMatchScreenMediator);

/** Starts the flights from a list on a page of the match screen. Each landing continues the scenario. */
export const flyRewards = (rewards: readonly GoodsRewardVO[], scenarioName: string, list: RewardListId): Steps =>
  rewards.map((reward) => flyReward(reward, scenarioName, matchScreen, list));

/** A filled reward page shows until the tap on Collect; when its goods have landed, the match list is back. */
export const showUntilCollected = (scenarioName: string, page: MatchScreenType, flights: Steps): Steps => [
  send(SET_LOWER_UI_ACTIVE, false),
  pause(MatchScreen.SET_ACTIVE_SCREEN, page),
  blockInputs(scenarioName),
  waitForEach(flights),
  delay(REST_AFTER_LANDING),
  send(SET_LOWER_UI_ACTIVE, true),
  send(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.MATCH_LIST),
];
